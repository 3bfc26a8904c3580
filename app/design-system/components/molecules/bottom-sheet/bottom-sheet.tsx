import { useStores } from 'app/models/root-store/root-store-context'
import { observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { type OpenSheet, useOpenSheets } from './open-sheets'

export interface SheetHandle {
  present(): void
  dismiss(): void
  close(): void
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
  android_keyboardInputMode?: 'adjustPan' | 'adjustResize'
  enablePanDownToClose?: boolean
  useNewHandle?: boolean
  onChange?: (index: number) => void
  /** As soon as it is out of sight: it can be opened again while its content is still there. */
  onDismiss?: () => void
}

/**
 * A bottom sheet. Its content renders outside the navigator, so screen contexts are missing there: pass what it needs
 * as props. Until it is opened there is nothing of it.
 */
export const BottomSheet = observer(function BottomSheet({ sheetRef, ...props }: BottomSheetProps) {
  const { sheetID } = props
  const { bottomSheetStore } = useStores()
  const { sheets, open, closeBy } = useOpenSheets()
  const [latest] = useState(() => observable.box(props, { deep: false }))
  useLayoutEffect(() => runInAction(() => latest.set(props)))

  const [handle] = useState((): SheetHandle => {
    let sheet: OpenSheet | undefined
    const find = () => (sheet && sheets.has(sheet) ? sheet : undefined)
    const closeItBy = (way: 'dismiss' | 'close') => () => {
      const shown = find()
      if (shown) closeBy(shown, way)
    }
    return {
      present() {
        const shown = find()
        if (shown) shown.handle?.present()
        else sheet = open(latest)
      },
      dismiss: closeItBy('dismiss'),
      close: closeItBy('close'),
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
  useEffect(() => handle.dismiss, [handle])

  const isOpened = Boolean(sheetID && bottomSheetStore.isVisible(sheetID))
  useEffect(() => {
    if (!isOpened) return
    handle.present()
    return handle.dismiss
  }, [isOpened, handle])
  return null
})
