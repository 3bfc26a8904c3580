import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'

/** Phones show no dialog over a sheet that is closing. */
const CLOSING = 300

/** What a menu's entry does once its sheet is gone. */
export const closeSheetAnd = (sheet: SheetRef, act: () => unknown) => () => {
  sheet.current?.dismiss()
  setTimeout(act, CLOSING)
}
