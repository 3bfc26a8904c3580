import { createContext, Fragment, type PropsWithChildren, use, useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import { IS_ANDROID } from '../constants'

/** The lowest height of a button bar. The gesture bar is lower, and lets touches through. */
const LOWEST_BAR = 32

/** The height of Android's bar of buttons, which takes all touches. */
const ButtonBar = createContext(0)

/** The window's size without the button bar. */
export function useAppWindow() {
  const { width, height } = useWindowDimensions()
  return { width, height: height - use(ButtonBar) }
}

/** Uses a margin, since padding wouldn't lift absolutely positioned content, such as sheets. */
export const AboveButtons = ({ children }: PropsWithChildren) => (
  <View style={[styles.above, { marginBottom: use(ButtonBar) }]}>{children}</View>
)

/** Keeps pages and sheets above the button bar, so that none of them has to handle it. */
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
  /** The background of the system's dark buttons. */
  behind: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'white' },
})
