import { useIsFocused, useRoute } from '@react-navigation/native'
import { PAGE_WIDTH } from 'app/platform/constants'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { color } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useMemo } from 'react'
import {
  KeyboardAvoidingView,
  ScrollView,
  StatusBar,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GlobalVoiceIndicator } from '../global-voice-indicator'
import { DismissKeyboard } from './dismiss-keyboard'
import { ScreenContext } from './screen-context'
import { ScreenOverlay, type ScreenOverlayOptions } from './screen-overlay'
import { useTopInset } from './use-top-inset'

/** Extra distance beyond the keyboard's height. */
const offsets = { none: 0 }

export interface ScreenProps {
  children?: ReactNode
  preset?: 'fixed' | 'scroll'
  /** Style of the box around the content. */
  style?: StyleProp<ViewStyle>
  backgroundColor?: string
  /** The content extends under the status bar. */
  unsafe?: boolean
  /** Colour of a strip behind the status bar. */
  statusBarColor?: string
  statusBar?: StatusBarStyle
  statusBarHidden?: boolean
  keyboardOffset?: keyof typeof offsets
  disableKeyboardAvoidBehavior?: boolean
  /** Only with the preset "fixed". */
  keyboardDismissOnTapOutside?: boolean
  /** In wide windows the content is a centred column, unless this is set. */
  isWide?: boolean
  testID?: string
  screenOverlayOptions?: ScreenOverlayOptions
}

/** The frame of every screen. */
export const Screen = observer(function Screen({
  children,
  preset = 'fixed',
  style,
  backgroundColor,
  unsafe = false,
  statusBarColor,
  statusBar = 'dark-content',
  statusBarHidden = false,
  keyboardOffset = 'none',
  disableKeyboardAvoidBehavior = false,
  keyboardDismissOnTapOutside = false,
  isWide = false,
  testID,
  screenOverlayOptions,
}: ScreenProps) {
  const { key } = useRoute()
  const context = useMemo(() => ({ key }), [key])
  const isFocused = useIsFocused()
  const { top } = useSafeAreaInsets()
  const topInset = useTopInset()
  const inset = { paddingTop: unsafe ? 0 : topInset }
  const background = backgroundColor ? { backgroundColor } : null
  const { margin } = usePageColumn()
  const column = !isWide && styles.column
  const Box = keyboardDismissOnTapOutside ? DismissKeyboard : View

  return (
    <ScreenContext value={context}>
      {statusBarColor ? <View style={[styles.statusBar, { height: top, backgroundColor: statusBarColor }]} /> : null}
      <GlobalVoiceIndicator />
      {/* Comes before the content: screen readers and keyboard users would never get past an endless feed. */}
      {screenOverlayOptions ? (
        <View style={[styles.overlay, { left: margin, right: margin }]} pointerEvents="box-none">
          <ScreenOverlay options={screenOverlayOptions} testID={`${testID || 'Screen'}.ScreenOverlay`} />
        </View>
      ) : null}
      <KeyboardAvoidingView
        role="main"
        behavior="padding"
        // A covered screen keeps its layout while the one above it has the keyboard.
        enabled={isFocused && !disableKeyboardAvoidBehavior}
        keyboardVerticalOffset={offsets[keyboardOffset]}
        style={[styles.outer, background]}
        testID={testID}
      >
        <StatusBar barStyle={statusBar} hidden={statusBarHidden} />
        {preset === 'scroll' ? (
          <View style={[styles.outer, background, inset]}>
            <ScrollView style={[styles.outer, background]} contentContainerStyle={[styles.body, column, style]}>
              {children}
            </ScrollView>
          </View>
        ) : (
          <Box style={[styles.body, column, styles.fixed, style, inset]}>{children}</Box>
        )}
      </KeyboardAvoidingView>
    </ScreenContext>
  )
})

const styles = StyleSheet.create({
  outer: { flex: 1, height: '100%', backgroundColor: color.background },
  /** Children stack from the top, at full width. */
  body: { width: '100%', justifyContent: 'flex-start', alignItems: 'stretch' },
  column: { maxWidth: PAGE_WIDTH, alignSelf: 'center' },
  fixed: { height: '100%' },
  /** The collapsed lobby card is clipped at the column's edge. */
  overlay: { position: 'absolute', zIndex: 1, top: 0, bottom: 0, overflow: 'hidden' },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
})
