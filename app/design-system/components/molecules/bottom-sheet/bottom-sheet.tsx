import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { useStores } from 'app/models/root-store/root-store-context'
import { IS_IOS } from 'app/platform/constants'
import { FocusStart } from 'app/platform/focus-start'
import { observer } from 'mobx-react-lite'
import { type ReactNode, type RefObject, useEffect, useRef } from 'react'
import { ErrorBoundary } from '../../atoms/error-boundary'
import { BottomSheetBackground } from './bottom-sheet-background'
import { CloseOnBackPress } from './close-on-back-press'
import { HandleComponent } from './handle-component'
import { useSnapPoints } from './use-snap-points'

export { BottomSheetModal }

export type SheetRef = RefObject<BottomSheetModal | null>

export type BottomSheetProps = Omit<BottomSheetModalProps, 'children' | 'keyboardBehavior'> & {
  sheetRef?: SheetRef
  /** The id by which the whole app opens and closes this sheet, through the store. */
  sheetID?: string
  keyboardBehavior?: 'extend' | 'interactive'
  useNewHandle?: boolean
  children?: ReactNode
}

/**
 * A sheet that rises from the bottom edge. Its content is drawn outside the navigator and knows no screen: hand it
 * what it needs.
 */
export const BottomSheet = observer(function BottomSheet({
  sheetRef,
  sheetID,
  keyboardBehavior = IS_IOS ? 'extend' : 'interactive',
  useNewHandle = false,
  snapPoints,
  onDismiss,
  accessibilityLabel: _,
  children,
  ...props
}: BottomSheetProps) {
  const { bottomSheetStore } = useStores()
  const ownRef = useRef<BottomSheetModal>(null)
  const ref = sheetRef ?? ownRef // an object, by which the open sheets are found when all have to go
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
      // As one accessible element it would hide its content from screen readers.
      accessible={false}
      {...props}
      ref={ref}
      snapPoints={useSnapPoints(snapPoints)}
      keyboardBehavior={keyboardBehavior}
      handleComponent={useNewHandle ? HandleComponent : undefined}
      backdropComponent={BottomSheetBackground}
      onDismiss={() => {
        onDismiss?.()
        if (sheetID) bottomSheetStore.closeSheet(sheetID)
      }}
    >
      <FocusStart />
      <CloseOnBackPress />
      <ErrorBoundary>{children}</ErrorBoundary>
    </BottomSheetModal>
  )
})
