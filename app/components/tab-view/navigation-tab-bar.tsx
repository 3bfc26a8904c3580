import { CommonActions } from '@react-navigation/native'
import { Text } from 'app/design-system/components/atoms/text'
import { Pressable } from 'app/platform/touch/pressable'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { styles } from './navigation-tab-bar.styles'
import type { TopTabBarProps } from './top-tabs'

export type TabBarStyle = ComponentProps<typeof Animated.View>['style']

export const NavigationTabBar = ({
  state,
  descriptors,
  navigation,
  style,
}: TopTabBarProps & { style?: TabBarStyle }) => (
  <Animated.View style={style}>
    <View accessibilityRole="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }, place) => {
        const { tabBarLabel, title, tabBarAccessibilityLabel, tabBarTestID: testID } = descriptors[key]?.options ?? {}
        const isFocused = place === state.index
        const press = () => {
          const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
          if (isFocused || defaultPrevented) return
          navigation.dispatch({ ...CommonActions.navigate(name), target: state.key })
        }
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={isFocused}
            accessibilityLabel={tabBarAccessibilityLabel}
            testID={testID}
            onPress={press}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            style={[styles.tab, isFocused && styles.focused]}
          >
            {place > 0 && !isFocused && place - 1 !== state.index ? (
              <View testID={testID && `${testID}.View`} style={[styles.line, { left: 0 }]} />
            ) : null}
            <Text
              text={tabBarLabel ?? title ?? name}
              fontFamily={isFocused ? 'medium' : 'book'}
              fontSize={isFocused ? 'subBody' : 'small'}
              textAlign="center"
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              testID={testID && `${testID}.Text`}
            />
            {place < state.routes.length - 1 && !isFocused && place + 1 !== state.index ? (
              <View style={[styles.line, { right: 0 }]} />
            ) : null}
          </Pressable>
        )
      })}
    </View>
  </Animated.View>
)
