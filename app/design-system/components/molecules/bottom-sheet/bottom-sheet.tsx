import { useStores } from 'app/models/root-store/root-store-context'
import { observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { type OpenSheet, useOpenSheets } from './open-sheets'

/** `then` runs once the sheet is out of sight, for example to open a dialog or another sheet. */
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
   * Called once the sheet is out of sight, unless it was opened again meanwhile. `makesWay` means that it closed for a
   * new page: then no other sheet should open.
   */
  onDismiss?: (makesWay: boolean) => void
}

/**
 * A bottom sheet. Its content renders outside the navigator, so screen contexts are missing there: pass what it needs
 * as props. Nothing is rendered until it opens.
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
      // As a press handler, it receives the event as `then`.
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
