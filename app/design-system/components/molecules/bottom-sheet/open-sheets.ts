import { type IObservableValue, observable, runInAction } from 'mobx'
import { createContext, use } from 'react'
import type { BottomSheetProps, SheetHandle } from './bottom-sheet'

/** A sheet from its opening until it has gone. */
export interface OpenSheet {
  id: number
  props: IObservableValue<Omit<BottomSheetProps, 'sheetRef'>>
  /** Once it is drawn. */
  handle?: SheetHandle
}

let openings = 0

/** The sheets of all pages, which one host draws above them. */
export function createOpenSheets() {
  const sheets = observable.set<OpenSheet>([], { deep: false })
  const remove = (sheet: OpenSheet) => runInAction(() => sheets.delete(sheet))
  const closeBy = (sheet: OpenSheet, way: 'dismiss' | 'close') => (sheet.handle ? sheet.handle[way]() : remove(sheet))
  return {
    sheets,
    /** Those to be seen, topmost last. Only that one is focusable and readable; the page when there is none. */
    layers: observable.array<object>([], { deep: false }),
    open(props: OpenSheet['props']): OpenSheet {
      const sheet = { id: ++openings, props }
      runInAction(() => sheets.add(sheet))
      return sheet
    },
    remove,
    closeBy,
    dismissAll() {
      for (const sheet of [...sheets]) closeBy(sheet, 'dismiss')
    },
  }
}

const OpenSheetsContext = createContext(createOpenSheets())
export const OpenSheetsProvider = OpenSheetsContext.Provider

/** For who closes all sheets: `dismissAll()`. */
export const useOpenSheets = () => use(OpenSheetsContext)
