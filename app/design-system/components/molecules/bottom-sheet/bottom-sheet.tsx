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

import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, type RefObject, useEffect, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { ErrorBoundary } from '../../atoms/error-boundary'
import { BottomSheetBackground } from './bottom-sheet-background'
import { HandleComponent } from './handle-component'
import { SheetLayer, useSight } from './sheet-layers'
import { useSheetFrame } from './use-sheet-frame'
import { useSheetLife } from './use-sheet-life'

export type SheetRef = RefObject<Pick<BottomSheetModal, 'present' | 'dismiss' | 'close'> | null>

/** Opens and closes a sheet: `sheet.current?.present()`, `dismiss()`. */
export const useSheetRef = (): SheetRef => useRef(null)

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
  const { generation, modal, life, handle, finish } = useSheetLife({
    onHide: () => sheetID && bottomSheetStore.closeSheet(sheetID),
    onDismiss: () => onDismiss?.(),
  })
  useEffect(() => {
    ref.current = handle
    return () => {
      ref.current = null
    }
  }, [ref, handle])
  const isOpened = Boolean(sheetID && bottomSheetStore.isVisible(sheetID))
  useEffect(() => {
    if (!isOpened) return
    ref.current?.present()
    return () => ref.current?.dismiss()
  }, [isOpened])

  return (
    <BottomSheetModal
      key={generation}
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
        if (index >= 0 && life.isClosing) modal.current?.close()
        onChange?.(index, ...position)
      }}
      onDismiss={finish}
    >
      <Dialog label={accessibilityLabel} life={life} handle={handle}>
        <ErrorBoundary>{children}</ErrorBoundary>
      </Dialog>
    </BottomSheetModal>
  )
})

type DialogProps = PropsWithChildren<{ label: string } & Pick<ReturnType<typeof useSheetLife>, 'life' | 'handle'>>

/** Mounted only while the sheet is open. Back closes the topmost sheet. */
const Dialog = ({ label, life, handle: { close, onSight }, children }: DialogProps) => {
  useLayoutEffect(() => onBackPress(close), [close]) // a press may come as soon as it shows
  life.remove = useSight(onSight)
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
