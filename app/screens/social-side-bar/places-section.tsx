import { CountBadge } from 'app/components/count-badge'
import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { moderateScale } from 'app/theme/scale'
import type { LoadState } from 'app/utils/load-state'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SocialSidebarEmptySection } from './empty-section'
import { SideBarSection } from './side-bar-section'

const SHOWN = 5

interface PlacesSectionProps extends Omit<ComponentProps<typeof SideBarSection>, 'children'> {
  places: readonly { id: string; name: string; img_url?: string | null; unreadDMCount?: number }[]
  areVerified?: boolean
  /** Filters the rows by name. */
  text: string
  state: LoadState
  onRetry: () => void
  onOpen: (id: string) => void
  /** Shown if the user has none. */
  empty: ComponentProps<typeof SocialSidebarEmptySection>
}

/** The user's communities or groups: a few, and more on demand. */
export const PlacesSection = observer(function PlacesSection({
  places,
  areVerified,
  text,
  state,
  onRetry,
  onOpen,
  empty,
  ...section
}: PlacesSectionProps) {
  const [isExpanded, setIsExpanded] = useState(false)
  const found = places.filter(({ name }) => includesText(name, text))
  const rows = text || isExpanded ? found : found.slice(0, SHOWN)

  return (
    <SideBarSection {...section}>
      {rows.map(({ id, name, img_url, unreadDMCount = 0 }) => (
        <PressableOpacity key={id} onPress={() => onOpen(id)} style={styles.row}>
          <View>
            <CommunityAvatar source={img_url} communityName={name} size={26} />
            <CountBadge count={unreadDMCount} />
          </View>
          <VerifiedText text={name} verified={areVerified} fontPreset="SMALL_BOOK" numberOfLines={2} />
        </PressableOpacity>
      ))}
      {places.length > SHOWN ? (
        <PressableOpacity onPress={() => setIsExpanded(!isExpanded)} aria-expanded={isExpanded} style={styles.row}>
          <Icon icon="downCarrot" size={12} containerStyle={[styles.arrow, isExpanded && styles.up]} />
          <Text tx={isExpanded ? 'common.showLess' : 'common.showMore'} fontPreset="SMALL_MEDIUM" />
        </PressableOpacity>
      ) : null}
      {places.length ? null : (
        <ListState state={state} onRetry={onRetry}>
          <SocialSidebarEmptySection {...empty} />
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
