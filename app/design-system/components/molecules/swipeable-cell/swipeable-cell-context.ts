import { type Instance, types } from 'mobx-state-tree'

/** Shared by the rows of a list, so that at most one is open. */
export const SwipeableCellContextModel = types
  .model('SwipeableCellContext', {
    activeIndex: types.maybeNull(types.number),
    swipingCell: false,
  })
  .volatile(() => ({ onSwipingCellChanged: undefined as ((isSwiping: boolean) => void) | undefined }))
  .views((self) => ({
    isActive: (index: number) => self.activeIndex === index,
  }))
  .actions((self) => ({
    setActiveIndex(index: number | null) {
      self.activeIndex = index
    },
    setSwipingCell(isSwiping: boolean) {
      self.swipingCell = isSwiping
      self.onSwipingCellChanged?.(isSwiping)
    },
    /** For the list, which must not scroll while a row is dragged. */
    setOnSwipingCellChanged(listener: ((isSwiping: boolean) => void) | undefined) {
      self.onSwipingCellChanged = listener
    },
  }))

export interface SwipeableCellContext extends Instance<typeof SwipeableCellContextModel> {}
