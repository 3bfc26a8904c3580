import { GOOGLE_FORM_URL } from 'app/config/build-config'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToCommunityScreen, goToDiscoverScreen } from 'app/navigators/go-to'
import type { Navigation } from 'app/navigators/go-to/steps'
import { openOutside } from 'app/platform/links'
import { moderateScale } from 'app/theme/scale'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SocialSidebarEmptySection } from './empty-section'
import { SideBarSection } from './side-bar-section'

const SHOWN = 5

interface CommunitiesSectionProps {
  /** Only those with it in their names are shown. */
  text: string
  navigation: Navigation
}

export const CommunitiesSection = observer(function CommunitiesSection({ text, navigation }: CommunitiesSectionProps) {
  const { userCommunities, communitiesState, fetchUserCommunities } = useStores().communityStore
  const [isExpanded, setIsExpanded] = useState(false)
  const found = userCommunities.filter(({ name }) => includesText(name, text))
  const rows = text || isExpanded ? found : found.slice(0, SHOWN)

  return (
    <SideBarSection
      tx="common.communities"
      addTx="socialSideBar.newCommunity"
      onAdd={() => void openOutside(GOOGLE_FORM_URL)}
    >
      {rows.map(({ id, name, img_url }) => (
        <PressableOpacity
          key={id}
          onPress={() => goToCommunityScreen(navigation, { communityId: id })}
          style={styles.row}
        >
          <CommunityAvatar source={img_url} communityName={name} size={26} />
          <VerifiedText text={name} verified fontPreset="SMALL_BOOK" numberOfLines={2} />
        </PressableOpacity>
      ))}
      {userCommunities.length > SHOWN ? (
        <PressableOpacity onPress={() => setIsExpanded(!isExpanded)} aria-expanded={isExpanded} style={styles.row}>
          <Icon icon="downCarrot" size={12} containerStyle={[styles.arrow, isExpanded && styles.up]} />
          <Text tx={isExpanded ? 'common.showLess' : 'common.showMore'} fontPreset="SMALL_MEDIUM" />
        </PressableOpacity>
      ) : null}
      {userCommunities.length ? null : (
        <ListState state={communitiesState} onRetry={() => void fetchUserCommunities()}>
          <SocialSidebarEmptySection
            section="COMMUNITIES"
            buttonOnPress={() => goToDiscoverScreen(navigation, { initialSeeAllOption: 'COMMUNITIES' })}
          />
        </ListState>
      )}
    </SideBarSection>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(9),
  },
  arrow: { width: moderateScale(26), alignItems: 'center' },
  up: { transform: [{ rotate: '180deg' }] },
})
