import { IconPlateButton } from 'app/components/icon-plate-button'
import { Text } from 'app/components/legacy/text'
import { TabScrollView } from 'app/design-system/components/molecules/collapsible-tab-view'
import { goToAllBadgesScreen, goToCommunityScreen, goToMutualFriendsScreen, goToMutualGamesScreen } from 'app/go-to'
import { type TxKey, translate } from 'app/i18n/translate'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

/** A user's communities, mutual friends and games, badges and bio. */
export const ProfileAboutSection = observer(function ProfileAboutSection() {
  const page = useParentScreenModel('UserProfile')
  const { key, userId, userCommunities, userBadges, areBadgesLoaded, userProfile } = page

  useEffect(() => void page.fetchUserCommunities(), [page])

  return (
    <TabScrollView showsVerticalScrollIndicator={false}>
      {userCommunities.length ? (
        <Section titleTx="common.member">
          {userCommunities.map(({ id, name, img_url }) => (
            <IconPlateButton
              key={id}
              text={name}
              subText={translate('common.community')}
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
        <Section titleTx="userProfile.connections">
          <IconPlateButton
            icon="friends"
            text={translate('common.mutualFriends')}
            nextIcon
            onPress={() => goToMutualFriendsScreen(null, { userProfileScreenKey: key })}
          />
          <IconPlateButton
            icon="gameController"
            text={translate('groupDetailsMutualGamesScreen.mutualGames')}
            nextIcon
            onPress={() => goToMutualGamesScreen(null, { userProfileScreenKey: key })}
          />
        </Section>
      )}
      <Section titleTx="userProfile.badges">
        <IconPlateButton
          icon="badge"
          text={translate(areBadgesLoaded ? 'userProfile.badgesUnlocked' : 'common.seeAll', {
            count: userBadges.length,
          })}
          nextIcon
          onPress={() => goToAllBadgesScreen(null, { userId })}
        />
      </Section>
      {userProfile?.about_text ? (
        <Section titleTx="userProfilePersonalData.bioTitle">
          <Text preset="text" text={userProfile.about_text} />
        </Section>
      ) : null}
    </TabScrollView>
  )
})

const Section = ({ titleTx, children }: PropsWithChildren<{ titleTx: TxKey }>) => (
  <View style={styles.section}>
    <Text preset="title" tx={titleTx} accessibilityRole="header" />
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(12), paddingBottom: moderateScale(8) },
  emblem: { width: 48, height: 48, borderRadius: 24 },
})
