import { useStableCallback } from 'app/utils/use-stable-callback'
import { type IObservableValue, observable, reaction, runInAction } from 'mobx'
import { createContext, use, useEffect } from 'react'
import type { BottomSheetProps } from './bottom-sheet'

/** A sheet from its opening until it has gone. Opening it again while it closes creates another. */
export interface OpenSheet {
  id: number
  props: IObservableValue<Omit<BottomSheetProps, 'sheetRef'>>
  isClosing: IObservableValue<boolean>
  /** Closed because a page opens. */
  makesWay?: boolean
  /** Called once the sheet is out of sight. */
  followers: (() => unknown)[]
  /** To be called by its component once it is out of sight. */
  end(): void
}

let openings = 0

/** The open sheets of all pages. One host renders them above the pages. */
export function createOpenSheets() {
  const sheets = observable.set<OpenSheet>([], { deep: false })
  const close = (sheet: OpenSheet, then?: () => unknown) => {
    if (then) sheet.followers.push(then)
    runInAction(() => sheet.isClosing.set(true))
  }
  return {
    sheets,
    /** The rendered sheets, topmost last. Only the topmost, or else the page, can be focused and read out. */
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

/** All open sheets; `dismissAll()` closes them. */
export const useOpenSheets = () => use(OpenSheetsContext)

/** Reports when a sheet opens: full-screen pictures and videos must close, because they would cover it. */
export function useNextSheet(onOpen: () => void) {
  const { sheets } = useOpenSheets()
  const giveWay = useStableCallback(onOpen)
  useEffect(
    () =>
      reaction(
        () => sheets.size,
        (now, before) => now > before && giveWay(),
      ),
    [sheets, giveWay],
  )
}
