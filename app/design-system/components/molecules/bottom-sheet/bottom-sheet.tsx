import {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet'
import { useStores } from 'app/models/root-store/root-store-context'
import { onBackPress } from 'app/platform/back-press'
import { IS_IOS } from 'app/platform/constants'
import { DialogFrame } from 'app/platform/dialog-frame'
import { palette } from 'app/theme/design-system'
import { useEvent } from 'app/utils/use-event'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { ErrorBoundary } from '../../atoms/error-boundary'
import { BottomSheetBackground } from './bottom-sheet-background'
import { HandleComponent } from './handle-component'
import { SheetLayer } from './sheet-layers'
import { useSheetFrame } from './use-sheet-frame'

export type SheetRef = RefObject<Pick<BottomSheetModal, 'present' | 'dismiss' | 'close'> | null>

/** Opens and closes a sheet: `sheet.current?.present()`, `dismiss()`. */
export const useSheetRef = (): SheetRef => useRef(null)

/** React empties the refs in a covered page, whose sheet may still be open over the page that covers it. */
function lastingRef<Handle>(): RefObject<Handle | null> {
  let latest: Handle | null = null
  return {
    get current() {
      return latest
    },
    set current(handle) {
      latest = handle ?? latest
    },
  }
}

export type BottomSheetProps = PropsWithChildren<
  Pick<BottomSheetModalProps, 'onDismiss' | 'onChange' | 'android_keyboardInputMode' | 'enablePanDownToClose'> & {
    /** Accessibility label of the dialog. */
    accessibilityLabel: string
    sheetRef?: SheetRef
    /** The id by which any store opens and closes this sheet. */
    sheetID?: string
    /** Percent of the screen's height, lowest first. */
    snapPoints?: readonly string[]
    keyboardBehavior?: 'extend' | 'interactive'
    useNewHandle?: boolean
  }
>

/**
 * A bottom sheet. Its content renders outside the navigator, so screen contexts are missing there: pass what it needs
 * as props.
 */
export const BottomSheet = observer(function BottomSheet({
  accessibilityLabel,
  sheetRef,
  sheetID,
  snapPoints = ['80%'],
  keyboardBehavior = IS_IOS ? 'extend' : 'interactive',
  useNewHandle = false,
  onDismiss,
  onChange,
  children,
  ...props
}: BottomSheetProps) {
  const { bottomSheetStore } = useStores()
  const ownRef = useSheetRef()
  const ref = sheetRef ?? ownRef
  const [modal] = useState(lastingRef<BottomSheetModal>)
  const isPresented = useRef(false)
  const isClosing = useRef(false)
  const close = useEvent(() => {
    isClosing.current = true
    modal.current?.close()
  })
  useEffect(() => {
    ref.current = {
      present() {
        isPresented.current = true
        isClosing.current = false
        modal.current?.present()
      },
      /** The library's own one, called on a closed sheet, keeps it closed for ever. */
      dismiss() {
        if (!isPresented.current) return
        isClosing.current = true
        modal.current?.dismiss()
      },
      close,
    }
    return () => {
      ref.current = null
    }
  }, [ref, modal, close])
  const isOpened = Boolean(sheetID && bottomSheetStore.isVisible(sheetID))
  useEffect(() => {
    if (!isOpened) return
    ref.current?.present()
    return () => ref.current?.dismiss()
  }, [isOpened])

  return (
    <BottomSheetModal
      enableDynamicSizing={false}
      keyboardBlurBehavior="restore"
      stackBehavior="push"
      // The library labels its parts as sliders.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...props}
      {...useSheetFrame(snapPoints)}
      ref={modal}
      keyboardBehavior={keyboardBehavior}
      containerComponent={SheetLayer}
      handleComponent={useNewHandle ? HandleComponent : PlainHandle}
      backgroundComponent={Surface}
      backdropComponent={BottomSheetBackground}
      onChange={(index, ...position) => {
        // The library ignores what closes a sheet that has only begun to open.
        if (index >= 0 && isClosing.current) modal.current?.close()
        onChange?.(index, ...position)
      }}
      onDismiss={() => {
        isPresented.current = false
        onDismiss?.()
        if (sheetID) bottomSheetStore.closeSheet(sheetID)
      }}
    >
      <Dialog label={accessibilityLabel} close={close}>
        <ErrorBoundary>{children}</ErrorBoundary>
      </Dialog>
    </BottomSheetModal>
  )
})

/** Mounted only while the sheet is open. Back closes the topmost sheet. */
const Dialog = ({ label, close, children }: PropsWithChildren<{ label: string; close: () => void }>) => {
  useLayoutEffect(() => onBackPress(close), [close]) // a press may come as soon as it shows
  return (
    <DialogFrame label={label} onEscape={close} style={{ flex: 1 }}>
      {children}
    </DialogFrame>
  )
}

const Surface = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[style, { backgroundColor: palette.white, borderRadius: 15 }]} />
)

const PlainHandle = (props: BottomSheetHandleProps) => (
  <View aria-hidden>
    <BottomSheetHandle {...props} />
  </View>
)
