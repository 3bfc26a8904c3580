import { CommonActions } from '@react-navigation/native'
import { Text } from 'app/design-system/components/atoms/text'
import { Pressable } from 'app/platform/pressable'
import { spacing } from 'app/theme'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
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
        const { tabBarLabel, title, tabBarAccessibilityLabel: label, tabBarTestID } = descriptors[key]?.options ?? {}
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
            accessibilityLabel={label}
            testID={tabBarTestID}
            onPress={press}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
            style={[styles.tab, isFocused && styles.focused]}
          >
            {place > 0 && !isFocused && place - 1 !== state.index ? (
              <View accessibilityLabel={label && `${label}.View`} style={[styles.line, { left: 0 }]} />
            ) : null}
            <Text
              text={tabBarLabel ?? title ?? name}
              fontFamily={isFocused ? 'medium' : 'book'}
              fontSize={isFocused ? 'subBody' : 'small'}
              textAlign="center"
              numberOfLines={1}
              accessibilityLabel={label && `${label}.Text`}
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

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginHorizontal: spacing[4],
    marginBottom: spacing[4],
    padding: 2,
    borderRadius: 12,
    backgroundColor: palette.navBG,
  },
  tab: { flex: 1, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 4, borderRadius: 12 },
  focused: {
    ...DROP_SHADOW_STYLE,
    shadowOffset: { width: 1, height: 1 },
    shadowRadius: 1,
    backgroundColor: palette.white,
  },
  line: { position: 'absolute', top: 0, bottom: 0, width: 0.5, backgroundColor: palette.grey, opacity: 0.3 },
})
