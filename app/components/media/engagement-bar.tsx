import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { translate } from 'app/i18n/translate'
import { Box } from 'app/platform/views/box'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { EngagementStats, type EngagementStatsProps } from './engagement-stats'

type EngagementBarProps = Pick<
  EngagementStatsProps,
  'engagementData' | 'showApplause' | 'disableApplause' | 'showComments' | 'disableComments' | 'canUserComment'
> & {
  /** In place of the buttons for sharing and saving. */
  rightComponent?: ReactNode
  showShare?: boolean
  shareOnPress?: () => void
  showSave?: boolean
  hasUserSaved?: boolean
  /** The event's name, for the save button's accessibility label. */
  name?: string
  saveOnPress?: () => void
}

/** The row with applause and comments below a post, an activity or an event. */
export const EngagementBar = ({
  rightComponent,
  showShare = false,
  shareOnPress,
  showSave = false,
  hasUserSaved = false,
  name = '',
  saveOnPress,
  ...stats
}: EngagementBarProps) => (
  <Box style={styles.bar}>
    <EngagementStats {...stats} />
    {rightComponent}
    {!rightComponent && (showShare || showSave) ? (
      <Box style={styles.right}>
        {showShare ? (
          <IconButton
            icon="share"
            size={20}
            hitSlop={{ left: 20, top: 5, bottom: 5 }}
            accessibilityLabel={translate('common.share')}
            onPress={shareOnPress}
          />
        ) : null}
        {showSave ? (
          <IconButton
            icon={hasUserSaved ? 'bookmarkFill' : 'bookmarkOutline'}
            color={hasUserSaved ? 'tolvaBlue' : 'black'}
            size={20}
            hitSlop={{ right: 20, top: 5, bottom: 5 }}
            accessibilityLabel={`${translate(hasUserSaved ? 'eventsScreen.unsaveEvent' : 'eventsScreen.saveEvent')}: ${name}`}
            onPress={saveOnPress}
          />
        ) : null}
      </Box>
    ) : null}
  </Box>
)

const styles = StyleSheet.create({
  bar: { width: '100%', height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  right: { flexDirection: 'row', alignItems: 'center', gap: 12 },
})
