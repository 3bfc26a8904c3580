import { createContext, type PropsWithChildren, use, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  type EdgeInsets,
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import { IS_ANDROID } from './constants'

/** The line for gestures is lower, and lets touches through. */
const LOWEST_BAR = 32

const WindowInsets = createContext<EdgeInsets | null>(null)

/** For what reckons with the window's height. */
export function useWindowInsets() {
  const inPage = useSafeAreaInsets()
  return use(WindowInsets) ?? inPage
}

/** Android's bar of buttons takes all touches: neither pages nor the sheets over them lie behind it. */
function AboveButtons({ children }: PropsWithChildren) {
  const insets = useSafeAreaInsets()
  const bar = IS_ANDROID && insets.bottom >= LOWEST_BAR ? insets.bottom : 0
  const inner = useMemo(() => ({ ...insets, bottom: insets.bottom - bar }), [insets, bar])
  return (
    <WindowInsets value={insets}>
      <SafeAreaInsetsContext value={inner}>
        {/* A padding wouldn't lift what fills the area, as sheets do. */}
        <View style={[styles.pages, { marginBottom: bar }]}>{children}</View>
      </SafeAreaInsetsContext>
    </WindowInsets>
  )
}

export const SafeArea = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.window}>
    <AboveButtons>{children}</AboveButtons>
  </SafeAreaProvider>
)

/** For what has a window of its own, which reaches behind the bar. */
export function InOwnWindow({ children }: PropsWithChildren) {
  const inPage = use(SafeAreaInsetsContext)
  return <SafeAreaInsetsContext value={use(WindowInsets) ?? inPage}>{children}</SafeAreaInsetsContext>
}

const styles = StyleSheet.create({ window: { backgroundColor: 'white' }, pages: { flex: 1 } })
