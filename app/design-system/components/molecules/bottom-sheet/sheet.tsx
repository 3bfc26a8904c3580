import {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
} from '@gorhom/bottom-sheet'
import { useStores } from 'app/models/root-store/root-store-context'
import { onBackPress } from 'app/platform/back-press'
import { IS_IOS } from 'app/platform/constants'
import { DialogFrame } from 'app/platform/dialog-frame'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, useEffect, useLayoutEffect } from 'react'
import { View } from 'react-native'
import { ErrorBoundary } from '../../atoms/error-boundary'
import { BottomSheetBackground } from './bottom-sheet-background'
import { HandleComponent } from './handle-component'
import { type OpenSheet, useOpenSheets } from './open-sheets'
import { SheetLayer, useHighest, useSight } from './sheet-layers'
import { useSheetFrame } from './use-sheet-frame'
import { useSheetLife } from './use-sheet-life'

/** A sheet from its opening until it has gone. */
export const Sheet = observer(function Sheet({ sheet }: { sheet: OpenSheet }) {
  const {
    accessibilityLabel,
    sheetID,
    snapPoints = ['80%'],
    keyboardBehavior = IS_IOS ? 'extend' : 'interactive',
    useNewHandle = false,
    onDismiss: onHide,
    onChange,
    children,
    ...props
  } = sheet.props.get()
  const { bottomSheetStore } = useStores()
  const { remove } = useOpenSheets()
  const { generation, modal, life, handle, ...listeners } = useSheetLife({
    onHide() {
      if (sheetID) bottomSheetStore.closeSheet(sheetID)
      onHide?.()
    },
    onRemove: () => remove(sheet),
  })
  useEffect(() => {
    sheet.handle = handle
    handle.present()
  }, [sheet, handle])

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
      onChange={(index) => {
        // The library ignores what closes a sheet that has only begun to open.
        if (index >= 0 && life.isClosing) modal.current?.close()
        onChange?.(index)
      }}
      onAnimate={listeners.onAnimate}
      onDismiss={listeners.onDismiss}
    >
      <Dialog label={accessibilityLabel} life={life} handle={handle} onSight={listeners.onSight}>
        <ErrorBoundary>{children}</ErrorBoundary>
      </Dialog>
    </BottomSheetModal>
  )
})

type DialogProps = PropsWithChildren<
  { label: string } & Pick<ReturnType<typeof useSheetLife>, 'life' | 'handle' | 'onSight'>
>

/** Mounted only while the sheet is open. Back closes the topmost sheet. */
const Dialog = ({ label, life, handle: { close }, onSight, children }: DialogProps) => {
  useLayoutEffect(() => onBackPress(close), [close]) // a press may come as soon as it shows
  life.remove = useSight(onSight)
  return (
    <DialogFrame label={label} onEscape={close} style={{ flex: 1, maxHeight: useHighest() }}>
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
