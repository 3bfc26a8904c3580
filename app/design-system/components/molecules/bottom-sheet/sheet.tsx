import {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
} from '@gorhom/bottom-sheet'
import { Reachable } from 'app/platform/accessibility/reachable'
import { IS_IOS } from 'app/platform/constants'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { onBackPress } from 'app/platform/navigation/back-press'
import { DialogFrame } from 'app/platform/overlays/dialog-frame'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ErrorBoundary } from '../../atoms/error-boundary'
import { BottomSheetBackground } from './bottom-sheet-background'
import { HandleComponent } from './handle-component'
import { type OpenSheet, useOpenSheets } from './open-sheets'
import { useSheetFrame } from './use-sheet-frame'
import { useSheetLayer } from './use-sheet-layer'

/** How long to wait for the library's `onDismiss`: it is missing for a sheet that had only begun to open. */
const GRACE_MS = 1000

/**
 * Vertical movement that starts a drag on Android. Without it, the sheet would also take horizontal drags from a slider
 * in it; if it were larger, a list in the sheet would scroll first.
 */
const dragStart: [number, number] | undefined = IS_IOS ? undefined : [-8, 8]

/** A sheet from its opening until it has gone. */
export const Sheet = observer(function Sheet({ sheet }: { sheet: OpenSheet }) {
  const {
    accessibilityLabel,
    sheetID: _,
    onDismiss: __,
    snapPoints = ['80%'],
    keyboardBehavior = IS_IOS ? 'extend' : 'interactive',
    useNewHandle = false,
    children,
    ...props
  } = sheet.props.get()
  const { close } = useOpenSheets()
  const isClosing = sheet.isClosing.get()
  const isTopmost = useSheetLayer(sheet)
  const modal = useRef<BottomSheetModal>(null)
  useEffect(() => {
    hideKeyboard() // it would cover the sheet, which avoids the keyboard only for its own fields
    modal.current?.present()
  }, [])
  useEffect(() => {
    if (!isClosing) return onBackPress(() => close(sheet))
    modal.current?.dismiss()
    const timer = setTimeout(sheet.end, GRACE_MS)
    return () => clearTimeout(timer)
  }, [isClosing, sheet, close])

  return (
    <BottomSheetModal
      enableDynamicSizing={false}
      keyboardBlurBehavior="restore"
      stackBehavior="push"
      activeOffsetY={dragStart}
      // The library labels its parts as sliders.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...props}
      {...useSheetFrame(snapPoints)}
      ref={modal}
      keyboardBehavior={keyboardBehavior}
      handleComponent={useNewHandle ? HandleComponent : PlainHandle}
      backgroundComponent={Surface}
      backdropComponent={BottomSheetBackground}
      onDismiss={sheet.end}
    >
      <Reachable isReachable={isTopmost} style={styles.content}>
        <DialogFrame label={accessibilityLabel} onEscape={() => close(sheet)} style={styles.content}>
          <ErrorBoundary>{children}</ErrorBoundary>
        </DialogFrame>
      </Reachable>
    </BottomSheetModal>
  )
})

const Surface = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[style, { backgroundColor: palette.white, borderRadius: 15 }]} />
)

const PlainHandle = (props: BottomSheetHandleProps) => (
  <View aria-hidden>
    <BottomSheetHandle {...props} />
  </View>
)

const styles = StyleSheet.create({ content: { flex: 1 } })
