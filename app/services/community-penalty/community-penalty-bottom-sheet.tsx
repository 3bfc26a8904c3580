import { formatDate } from 'app/dates/dates'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import type { TxKey, TxOptions } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { InfoContent } from './info-content'

interface CommunityPenaltyProps {
  communityName?: string
  /** "banned", "kicked", "timed out" or "warned" */
  type?: string
  reason?: string
  /** The end of a timeout. */
  until?: string
  onHide: () => void
}

interface Penalty {
  titleTx?: TxKey
  titleOptions?: TxOptions
}

const getPenalty = ({ type, until }: CommunityPenaltyProps): Penalty | undefined => {
  if (type === 'banned') return { titleTx: 'common.banned' }
  if (type === 'kicked') return { titleTx: 'common.kicked' }
  if (type === 'warned') return {}
  if (type !== 'timed out') return
  return until
    ? { titleTx: 'reportReview.timedOutUntil', titleOptions: { until: formatDate(until, 'MM/DD/YY h:mma') } }
    : { titleTx: 'reportReview.timedOut' }
}

/** Tells a member about a penalty by a community's moderators. */
export function CommunityPenaltyBottomSheet(props: CommunityPenaltyProps) {
  const { communityName, reason, onHide } = props
  const { bottom } = useSafeAreaInsets()
  const penalty = getPenalty(props)
  return (
    <View style={[styles.sheet, { paddingBottom: styles.sheet.padding + bottom }]}>
      <Text tx="common.attention" fontPreset="HEADING_BOLD" accessibilityRole="header" />
      <Text tx="common.fromCommunity" txOptions={{ communityName: communityName ?? '' }} textAlign="center" />
      <LinearGradient colors={palette.primaryGradient} start={[0, 0]} end={[1, 0]} style={styles.separator} />
      <BottomSheetScrollView style={styles.text}>
        {penalty ? <InfoContent {...penalty} reason={reason} /> : null}
      </BottomSheetScrollView>
      <Button tx="common.iUnderstand" preset="round_large" onPress={onHide} />
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1, alignItems: 'center', gap: moderateScale(12), padding: moderateScale(20) },
  separator: { width: '100%', height: 1 },
  text: { flex: 1, width: '100%' },
})
