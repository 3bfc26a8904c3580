import type { TabRecord, TabViewNode } from 'app/api/records/server-driven-ui'
import { Pressable } from 'app/platform/touch/pressable'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { nodeWords } from '../../atoms/node-props'
import { Text } from '../../atoms/text'
import type { ElementProps } from './element.types'

/** Tabs that stay in place between a fixed and a scrolling part. */
export function TolvaStationaryTabView({ data: { tabs = [] }, draw }: ElementProps<TabViewNode>) {
  const [chosen, setChosen] = useState(0)
  const selected = Math.min(chosen, tabs.length - 1)
  const tab = tabs[selected]
  if (!tab) return null
  return (
    <View style={styles.page}>
      {draw(tab.topContent)}
      <View style={styles.strip}>
        <View style={styles.control} accessibilityRole="tablist">
          {tabs.map((one, at) => (
            <Segment key={at} tab={one} isSelected={at === selected} onPress={() => setChosen(at)} />
          ))}
        </View>
      </View>
      <ScrollView key={selected} style={styles.bottom} contentContainerStyle={styles.content}>
        {draw(tab.bottomContent)}
      </ScrollView>
    </View>
  )
}

const Segment = ({ tab, isSelected, onPress }: { tab: TabRecord; isSelected: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.segment, isSelected && styles.selected]}
  >
    <Text
      {...nodeWords({ text: tab.titleText, tx: tab.titleTx, txOptions: tab.titleTxOptions })}
      fontPreset={isSelected ? 'SUBBODY_MEDIUM' : 'SMALL_BOOK'}
      numberOfLines={1}
      maxFontSizeMultiplier={1.1}
    />
  </Pressable>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  strip: {
    backgroundColor: palette.white,
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(6),
  },
  control: {
    flexDirection: 'row',
    backgroundColor: palette.navBG,
    padding: 2,
    borderRadius: moderateScale(10),
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(4),
    borderRadius: moderateScale(8),
  },
  selected: { backgroundColor: palette.white, ...DROP_SHADOW_STYLE },
  bottom: { flex: 1 },
  content: { paddingBottom: moderateScale(30) },
})
