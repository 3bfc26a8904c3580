import { IS_WEB } from 'app/platform/constants'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { moderateScale } from 'app/theme/scale'
import type { ReactElement, Ref } from 'react'
import { FlatList, StyleSheet, View, type ViewStyle } from 'react-native'

export const CARD_WIDTH = moderateScale(240)
const MARGIN = 5
const STEP = CARD_WIDTH + 2 * MARGIN

interface CardRowProps<Item> {
  ref?: Ref<FlatList<Item>>
  data: readonly Item[]
  renderItem: (item: Item) => ReactElement
  /** Shown after the last card. */
  end?: ReactElement | null
  testID?: string
  cardTestID?: string
}

/** A horizontal, virtualised list of equally wide cards. A swipe ends with a card in the middle. */
export const CardRow = <Item extends { id: string }>({
  ref,
  data,
  renderItem,
  end,
  testID,
  cardTestID,
}: CardRowProps<Item>) => {
  const { width } = usePageColumn()
  return (
    <FlatList
      ref={ref}
      horizontal
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <View testID={cardTestID} style={[styles.card, snaps]}>
          {renderItem(item)}
        </View>
      )}
      getItemLayout={(_, index) => ({ length: STEP, offset: EDGE + STEP * index, index })}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      snapToOffsets={data.map((_, index) => Math.max(EDGE + STEP * (index + 0.5) - width / 2, 0))}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      ListFooterComponent={end}
      ListFooterComponentStyle={styles.end}
      testID={testID}
      style={styles.row}
      contentContainerStyle={styles.content}
    />
  )
}

const EDGE = moderateScale(15)

/** Browsers snap by CSS. */
const snaps = (IS_WEB ? { scrollSnapAlign: 'center' } : null) as ViewStyle | null

const styles = StyleSheet.create({
  row: IS_WEB ? ({ scrollSnapType: 'x proximity' } as ViewStyle) : {},
  content: { paddingHorizontal: EDGE, paddingVertical: 5 }, // buttons and shadows extend beyond the cards
  card: { width: CARD_WIDTH, marginHorizontal: MARGIN },
  end: { justifyContent: 'center' },
})
