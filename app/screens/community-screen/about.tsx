import { useFocusEffect } from '@react-navigation/native'
import { SectionsList } from 'app/components/sections-list'
import { ReadMoreText } from 'app/design-system/components/atoms/read-more-text'
import {
  StickyTabViewScreenContext,
  useContentUnderTabs,
} from 'app/design-system/components/atoms/sticky-tab-view-screen'
import { HeaderRow, TextRow, UserRow } from 'app/design-system/components/molecules/rows'
import { goToProfileScreen } from 'app/go-to'
import { navigate } from 'app/go-to/navigate'
import { translate } from 'app/i18n/translate'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use, useCallback } from 'react'
import { StyleSheet } from 'react-native'

type Row =
  { id: 'bio'; bio: string } | { id: string; title: string | null; username: string; profilePicUrl: string | null }

/** The community's bio and its spotlighted members. */
export const About = observer(function About() {
  const page = useParentScreenModel('Community')
  const { scroll } = use(StickyTabViewScreenContext)
  const underTabs = useContentUnderTabs()

  useFocusEffect(useCallback(() => void page.fetchCommunitySpotlightUsers(), [page]))

  const groups = page.spotlightMembers.groupsWithUsers ?? []
  const sections: { title: string; data: Row[] }[] = [
    { title: translate('community.bio'), data: [{ id: 'bio', bio: page.community?.bio ?? '' }] },
    ...groups.map(({ title, users }) => ({
      title,
      data: (users ?? []).map(({ user_id: id, title, user }) => ({ id, title, ...user })),
    })),
  ]
  return (
    <SectionsList
      sections={sections.filter(({ data }) => data.length)}
      scroll={scroll.current}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={underTabs}
      renderSectionHeader={({ section }) => <HeaderRow titleText={section.title} />}
      renderItem={AboutRow}
      ListFooterComponent={
        page.showAllCommunityMembers ? (
          <TextRow
            titleTx="spotlight.allMembers"
            titleFontPreset="BODY_MEDIUM"
            titleColor="tolvaBlue"
            rightIcon="grayCarrot"
            onPress={() => navigate('allCommunityUsersScreen', { communityScreenKey: page.key })}
            containerStyle={styles.members}
          />
        ) : null
      }
    />
  )
})

const AboutRow = ({ item }: { item: Row }) => {
  if ('username' in item)
    return (
      <UserRow
        title={item.username}
        subTitle={item.title}
        avatar={item.profilePicUrl}
        onPressButton={() =>
          goToProfileScreen(null, { userId: item.id, username: item.username, profilePicUrl: item.profilePicUrl })
        }
      />
    )
  return item.bio ? <ReadMoreText text={item.bio} fontPreset="SMALL_BOOK" containerStyle={styles.bio} /> : null
}

const styles = StyleSheet.create({
  bio: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(10), backgroundColor: palette.white },
  members: { paddingHorizontal: moderateScale(20) },
})
