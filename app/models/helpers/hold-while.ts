import { holdOpen } from 'app/platform/hold-open'
import { reaction } from 'mobx'
import { addDisposer, type IStateTreeNode } from 'mobx-state-tree'

/** For `afterCreate`: holds the app open while the store has something to lose, as during a call. With `delayUpdate` browsers don't ask. */
export function holdWhile(store: IStateTreeNode, isHeld: () => boolean, hold = holdOpen) {
  let release = () => {}
  addDisposer(store, () => release())
  addDisposer(
    store,
    reaction(isHeld, (holds) => {
      release()
      release = holds ? hold() : () => {}
    }),
  )
}
