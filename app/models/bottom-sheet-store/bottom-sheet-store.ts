import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const SHARE_OBJECT_BOTTOMSHEET = 'SHARE_OBJECT_BOTTOMSHEET'

/** Sheets that can be opened from anywhere by id. */
export const BottomSheetStoreModel = types
  .model('BottomSheetStore', { visibleSheets: types.map(types.boolean) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    isVisible: (sheetID: string) => self.visibleSheets.get(sheetID),
  }))
  .actions((self) => ({
    openSheet(sheetID: string) {
      self.visibleSheets.set(sheetID, true)
    },
    closeSheet(sheetID: string) {
      self.visibleSheets.delete(sheetID)
    },
    clearUserData() {
      self.visibleSheets.clear()
    },
  }))

export interface BottomSheetStore extends Instance<typeof BottomSheetStoreModel> {}
