import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { waitForSheet } from 'app/navigators/go-to'

/** What a menu's entry does once its sheet is gone: phones show no dialog over one that is closing. */
export const closeSheetAnd = (sheet: SheetRef, act: () => unknown) => () => {
  sheet.current?.dismiss()
  waitForSheet(act)
}
