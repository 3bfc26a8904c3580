import type { NavigationHelpers, ParamListBase, TabNavigationState } from '@react-navigation/native'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedStyle } from 'react-native-reanimated'
import { styles } from './navigation-tab-bar.styles'

export interface TabOptions {
  title?: string
  /** Wins over `title`. */
  tabBarLabel?: string
  tabBarAccessibilityLabel?: string
  tabBarTestID?: string
}

export type TabEvents = {
  tabPress: { data: undefined; canPreventDefault: true }
  tabLongPress: { data: undefined }
}

export interface NavigationTabBarProps {
  state: TabNavigationState<ParamListBase>
  descriptors: Record<string, { options: TabOptions }>
  navigation: NavigationHelpers<ParamListBase, TabEvents>
  style?: StyleProp<AnimatedStyle<ViewStyle>>
}

/** The bar of the tabs inside a screen. */
export const NavigationTabBar = ({ state, descriptors, navigation, style }: NavigationTabBarProps) => (
  <Animated.View style={style}>
    <View accessibilityRole="tablist" style={styles.bar}>
      {state.routes.map(({ key, name, params }, index) => {
        const { tabBarLabel, title, tabBarAccessibilityLabel: label, tabBarTestID } = descriptors[key]?.options ?? {}
        const isFocused = index === state.index
        const press = () => {
          const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
          if (!isFocused && !defaultPrevented) navigation.navigate(name, params)
        }
        return (
          <PressableOpacity
            key={key}
            onPress={press}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            accessibilityRole="tab"
            aria-selected={isFocused}
            accessibilityLabel={label}
            testID={tabBarTestID}
            style={[styles.tab, isFocused && styles.focused]}
          >
            {!isFocused && index > 0 && index - 1 !== state.index ? (
              <View style={[styles.line, styles.left]} accessibilityLabel={label && `${label}.View`} />
            ) : null}
            <Text
              text={tabBarLabel ?? title ?? name}
              fontFamily={isFocused ? 'medium' : 'book'}
              fontSize={isFocused ? 'subBody' : 'small'}
              textAlign="center"
              numberOfLines={1}
              accessibilityLabel={label && `${label}.Text`}
            />
            {!isFocused && index < state.routes.length - 1 && index + 1 !== state.index ? (
              <View style={[styles.line, styles.right]} />
            ) : null}
          </PressableOpacity>
        )
      })}
    </View>
  </Animated.View>
)
