import type { MiniStatCardRecord } from 'app/api/records/server-driven-ui'
import { nodeWords } from 'app/design-system/components/atoms/node-props'
import { Text } from 'app/design-system/components/atoms/text'
import { MiniStatCard } from 'app/design-system/components/organisms/stat-cards'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  titleText?: string | null
  titleTx?: string | null
  titleTxOptions?: unknown
  highlights: readonly MiniStatCardRecord[]
  containerStyle?: StyleProp<ViewStyle>
}

/** The highlights of a match history, as a row of cards. */
export const RoundHistoryHighlights = observer(function RoundHistoryHighlights({
  titleText,
  titleTx,
  titleTxOptions,
  highlights,
  containerStyle,
}: Props) {
  if (!highlights.length) return null
  return (
    <View style={containerStyle}>
      {titleText || titleTx ? (
        <Text
          {...nodeWords({ text: titleText, tx: titleTx, txOptions: titleTxOptions })}
          fontPreset="TINY_MEDIUM"
          color="grey"
          accessibilityRole="header"
          style={styles.title}
        />
      ) : null}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {highlights.map((card, at) => (
          <MiniStatCard key={at} {...card} />
        ))}
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  title: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(12) },
  cards: { gap: moderateScale(10), paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(10) },
})
