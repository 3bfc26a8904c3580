import { useEvent } from 'app/utils/use-event'
import { type IObservableValue, observable, reaction, runInAction } from 'mobx'
import { createContext, use, useEffect } from 'react'
import type { BottomSheetProps } from './bottom-sheet'

/** A sheet is open, closing, or gone. One that is wanted again while it closes is a new one. */
export interface OpenSheet {
  id: number
  props: IObservableValue<Omit<BottomSheetProps, 'sheetRef'>>
  isClosing: IObservableValue<boolean>
  /** For a page that has opened. */
  makesWay?: boolean
  /** What waits until it is out of sight. */
  followers: (() => unknown)[]
  /** For whoever draws it: it is out of sight. */
  end(): void
}

let openings = 0

/** The sheets of all pages, which one host draws above them. */
export function createOpenSheets() {
  const sheets = observable.set<OpenSheet>([], { deep: false })
  const close = (sheet: OpenSheet, then?: () => unknown) => {
    if (then) sheet.followers.push(then)
    runInAction(() => sheet.isClosing.set(true))
  }
  return {
    sheets,
    /** Those that are drawn, topmost last. Only that one is focusable and readable; the page when there is none. */
    layers: observable.array<OpenSheet>([], { deep: false }),
    open(props: OpenSheet['props'], onGone: (sheet: OpenSheet) => void): OpenSheet {
      const sheet: OpenSheet = {
        id: ++openings,
        props,
        isClosing: observable.box(false),
        followers: [],
        end() {
          if (!runInAction(() => sheets.delete(sheet))) return
          onGone(sheet)
          for (const follow of sheet.followers) follow()
        },
      }
      runInAction(() => sheets.add(sheet))
      return sheet
    },
    close,
    dismissAll() {
      for (const sheet of sheets) {
        sheet.makesWay = true
        close(sheet)
      }
    },
  }
}

const OpenSheetsContext = createContext(createOpenSheets())
export const OpenSheetsProvider = OpenSheetsContext.Provider

/** For whoever closes all sheets: `dismissAll()`. */
export const useOpenSheets = () => use(OpenSheetsContext)

/** For what covers sheets, too, as a clip in full screen: one that opens by itself would stay unseen. */
export function useNextSheet(onOpen: () => void) {
  const { sheets } = useOpenSheets()
  const giveWay = useEvent(onOpen)
  useEffect(
    () =>
      reaction(
        () => sheets.size,
        (now, before) => now > before && giveWay(),
      ),
    [sheets, giveWay],
  )
}
