import { createContext, Fragment, type PropsWithChildren, use, useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import { IS_ANDROID } from '../constants'

/** The line for gestures is lower, and lets touches through. */
const LOWEST_BAR = 32

/** The height of Android's bar of buttons, which takes all touches. */
const ButtonBar = createContext(0)

/** The window without the bar: for what reckons with its height. */
export function useAppWindow() {
  const { width, height } = useWindowDimensions()
  return { width, height: height - use(ButtonBar) }
}

/** By a margin: a padding wouldn't lift what fills the area, as sheets do. */
export const AboveButtons = ({ children }: PropsWithChildren) => (
  <View style={[styles.above, { marginBottom: use(ButtonBar) }]}>{children}</View>
)

/** Neither pages nor the sheets over them lie behind the bar, and none has to know of it. */
function Pages({ children }: PropsWithChildren) {
  const insets = useSafeAreaInsets()
  const bar = insets.bottom >= LOWEST_BAR ? insets.bottom : 0
  const inner = useMemo(() => ({ ...insets, bottom: insets.bottom - bar }), [insets, bar])
  return (
    <ButtonBar value={bar}>
      <SafeAreaInsetsContext value={inner}>
        <AboveButtons>{children}</AboveButtons>
        <View style={[styles.behind, { height: bar }]} />
      </SafeAreaInsetsContext>
    </ButtonBar>
  )
}

const Area = IS_ANDROID ? Pages : Fragment

export const SafeArea = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <Area>{children}</Area>
  </SafeAreaProvider>
)

const styles = StyleSheet.create({
  above: { flex: 1 },
  /** The system's dark buttons stand on it. */
  behind: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'white' },
})
