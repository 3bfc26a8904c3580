import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import type { EngagementData } from 'app/models/records/engagement-data'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { formatEngagementStats } from './format-engagement-stats'

interface Props {
  engagementData?: EngagementData | null
  showApplause?: boolean
  showComments?: boolean
}

/** The counts alone, for compact cards. */
export const EngagementStatsNonInteractive = observer(
  ({ engagementData, showApplause = true, showComments = true }: Props) => (
    <View style={styles.row}>
      {showApplause ? (
        <>
          <Text
            text={formatEngagementStats(engagementData?.totalApplauseCount ?? 0)}
            fontPreset="SMALL_BOOK"
            color="grey"
          />
          <Icon icon="applaudFill" size={14} color="grey" />
        </>
      ) : null}
      {showApplause && showComments ? <Text text="•" fontPreset="SMALL_BOLD" color="grey" /> : null}
      {showComments ? (
        <>
          <Text text={formatEngagementStats(engagementData?.commentCount ?? 0)} fontPreset="SMALL_BOOK" color="grey" />
          <Icon icon="commentFillLarge" size={14} color="grey" />
        </>
      ) : null}
    </View>
  ),
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 5 } })
