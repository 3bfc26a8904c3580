import { IconPlateButton } from 'app/components/icon-plate-button'
import { Text } from 'app/components/text'
import { TabScrollView } from 'app/design-system/components/molecules/collapsible-tab-view'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import {
  goToAllBadgesScreen,
  goToCommunityScreen,
  goToMutualFriendsScreen,
  goToMutualGamesScreen,
} from 'app/navigators/go-to'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

/** Where somebody is a member, what they share with the user, and what they say about themselves. */
export const ProfileAboutSection = observer(function ProfileAboutSection() {
  const page = useParentScreenModel('UserProfile')
  const { key, userId, userCommunities, userBadges, userProfile } = page

  useEffect(() => void page.fetchUserCommunities(), [page])

  return (
    <TabScrollView showsVerticalScrollIndicator={false}>
      {userCommunities.length ? (
        <Section title="Member">
          {userCommunities.map(({ id, name, img_url }) => (
            <IconPlateButton
              key={id}
              text={name}
              subText="Community"
              image={img_url}
              pictureStyle={styles.emblem}
              showVerified
              nextIcon
              onPress={() => goToCommunityScreen(null, { communityId: id })}
            />
          ))}
        </Section>
      ) : null}
      {page.isMyUserProfile ? null : (
        <Section title="Connections">
          <IconPlateButton
            icon="friends"
            text="Mutual Friends"
            nextIcon
            onPress={() => goToMutualFriendsScreen(null, { userProfileScreenKey: key })}
          />
          <IconPlateButton
            icon="gameController"
            text="Mutual Games"
            nextIcon
            onPress={() => goToMutualGamesScreen(null, { userProfileScreenKey: key })}
          />
        </Section>
      )}
      <Section title="Badges">
        <IconPlateButton
          icon="badge"
          text={`${userBadges.length} Unlocked`}
          nextIcon
          onPress={() => goToAllBadgesScreen(null, { userId })}
        />
      </Section>
      {userProfile?.about_text ? (
        <Section title="Bio">
          <Text preset="text" text={userProfile.about_text} />
        </Section>
      ) : null}
    </TabScrollView>
  )
})

const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Text preset="title" text={title} accessibilityRole="header" />
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(12), paddingBottom: moderateScale(8) },
  emblem: { width: 48, height: 48, borderRadius: 24 },
})
