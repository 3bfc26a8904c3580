import { useStores } from 'app/models/root-store/root-store-context'
import { observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { type OpenSheet, useOpenSheets } from './open-sheets'

/** `then` is for what needs the page to itself, such as a dialog or the next sheet: this one is out of sight. */
export type CloseSheet = (then?: () => unknown) => void

export interface SheetHandle {
  present(): void
  dismiss: CloseSheet
  close: CloseSheet
}

export type SheetRef = RefObject<SheetHandle | null>

/** Opens and closes a sheet: `sheet.current?.present()`, `dismiss()`. */
export const useSheetRef = (): SheetRef => useRef(null)

export interface BottomSheetProps extends PropsWithChildren {
  /** Accessibility label of the dialog. */
  accessibilityLabel: string
  sheetRef?: SheetRef
  /** The id by which any store opens and closes this sheet. */
  sheetID?: string
  /** Percent of the screen's height, lowest first. */
  snapPoints?: readonly string[]
  keyboardBehavior?: 'extend' | 'interactive'
  enablePanDownToClose?: boolean
  useNewHandle?: boolean
  onChange?: (index: number) => void
  /**
   * As soon as it is out of sight: it can be opened again while its content is still there. If it `makesWay` for a page
   * that has opened, no other sheet should follow.
   */
  onDismiss?: (makesWay: boolean) => void
}

/**
 * A bottom sheet. Its content renders outside the navigator, so screen contexts are missing there: pass what it needs
 * as props. Until it is opened there is nothing of it.
 */
export const BottomSheet = observer(function BottomSheet({ sheetRef, ...props }: BottomSheetProps) {
  const { sheetID } = props
  const { bottomSheetStore } = useStores()
  const { open, close } = useOpenSheets()
  const [latest] = useState(() => observable.box(props, { deep: false }))
  useLayoutEffect(() => runInAction(() => latest.set(props)))

  const [handle] = useState((): SheetHandle => {
    let sheet: OpenSheet | undefined
    const onGone = (gone: OpenSheet) => {
      if (sheet !== gone) return // opened again meanwhile
      sheet = undefined
      const { sheetID, onDismiss } = latest.get()
      onDismiss?.(Boolean(gone.makesWay))
      if (sheetID) bottomSheetStore.closeSheet(sheetID)
    }
    const dismiss: CloseSheet = (then) => {
      // Types let it be the handler of a press, whose event comes as `then`.
      const follow = typeof then === 'function' ? then : undefined
      if (sheet) close(sheet, follow)
      else follow?.()
    }
    return {
      present() {
        if (!sheet || sheet.isClosing.get()) sheet = open(latest, onGone)
      },
      dismiss,
      close: dismiss,
    }
  })

  const ownRef = useSheetRef()
  const ref = sheetRef ?? ownRef
  useEffect(() => {
    ref.current = handle
    return () => {
      ref.current = null
    }
  }, [ref, handle])
  useEffect(() => () => handle.dismiss(), [handle])

  const isOpened = Boolean(sheetID && bottomSheetStore.isVisible(sheetID))
  useEffect(() => {
    if (!isOpened) return
    handle.present()
    return () => handle.dismiss()
  }, [isOpened, handle])
  return null
})
