import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { ListState } from 'app/design-system/components/molecules/list-state'
import type { TxKey } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { LoadState } from 'app/utils/load-state'
import { type ReactNode, use } from 'react'
import { StyleSheet, View } from 'react-native'
import { DiscoverScreenContext, type SeeAllOption } from './discover-screen-context'

interface SectionProps {
  titleTx: TxKey
  emptyTx: TxKey
  kind: SeeAllOption
  isEmpty: boolean
  state: LoadState
  onRetry: () => void
  /** Reserves space for a list that arrives when others are already shown below. */
  minHeight?: number
  children: ReactNode
}

/** The best recommendations of one kind, with a button that shows all. */
export function RecommendationSection(props: SectionProps) {
  const { titleTx, emptyTx, kind, isEmpty, state, onRetry, minHeight, children } = props
  const { setDefaultPageSeeAllOption } = use(DiscoverScreenContext)
  return (
    <View style={[styles.section, { minHeight }]}>
      <Text tx={titleTx} fontPreset="SMALL_MEDIUM" color="grey" accessibilityRole="header" />
      {isEmpty ? (
        <ListState state={state} onRetry={onRetry}>
          <NothingRecommended tx={emptyTx} />
        </ListState>
      ) : (
        <>
          {children}
          <TextButton
            tx="common.seeAll"
            fontSize="subBody"
            hitSlop={20}
            style={styles.seeAll}
            onPress={() => setDefaultPageSeeAllOption(kind)}
          />
        </>
      )}
    </View>
  )
}

export const NothingRecommended = ({ tx }: { tx: TxKey }) => (
  <View style={styles.empty}>
    <Text tx={tx} fontPreset="SMALL_BOOK" color="grey" textAlign="center" />
  </View>
)

const styles = StyleSheet.create({
  section: { gap: moderateScale(10), paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(16) },
  seeAll: { alignSelf: 'center', padding: moderateScale(4) },
  empty: { padding: moderateScale(20), borderWidth: 1, borderRadius: 10, borderColor: palette.lightGreyV2 },
})
