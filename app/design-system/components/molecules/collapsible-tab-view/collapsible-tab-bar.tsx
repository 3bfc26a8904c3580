import type { TxKey } from 'app/i18n/translate'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text } from '../../atoms/text'
import { styles } from './collapsible-tab-bar.styles'

interface CollapsibleTabBarProps {
  tabs: readonly { name: string; titleTx: TxKey }[]
  numTabs?: number
  index: number
  onTabPress: (name: string) => void
  tabBarContainerStyle?: StyleProp<ViewStyle>
}

/** Tab labels of equal width, with a sliding white pill under the active one. */
export function CollapsibleTabBar({
  tabs,
  numTabs = tabs.length,
  index,
  onTabPress,
  tabBarContainerStyle,
}: CollapsibleTabBarProps) {
  const width = 100 / numTabs
  const place = useAnimatedStyle(() => ({ left: withTiming(`${index * width}%`) }), [index, width])
  return (
    <View style={[styles.bar, tabBarContainerStyle]}>
      <View style={styles.tabs} accessibilityRole="tablist">
        <Animated.View style={[styles.indicator, { width: `${width}%` }, place]} />
        {tabs.map(({ name, titleTx }, position) => (
          <PressableOpacity
            key={name}
            accessibilityRole="tab"
            aria-selected={position === index}
            activeOpacity={0.8}
            onPress={() => onTabPress(name)}
            style={styles.tab}
          >
            <Text
              tx={titleTx}
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              style={[styles.label, position !== index && styles.unfocused]}
            />
          </PressableOpacity>
        ))}
      </View>
    </View>
  )
}
