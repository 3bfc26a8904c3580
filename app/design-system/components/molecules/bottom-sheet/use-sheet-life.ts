import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useEvent } from 'app/utils/use-event'
import { useEffect, useRef, useState } from 'react'

interface Life {
  isPresented: boolean
  isClosing: boolean
  /** The library moves it out of sight, whoever asked for it. */
  isLeaving: boolean
  /** Its owner knows that it closed, and may have emptied it. */
  isHidden: boolean
  /** Opened once more while it was going: if the library ends it nevertheless, it returns. */
  isWantedAgain: boolean
  sight: 'coming' | 'here' | 'gone'
  generation: number
  /** Removes it without an animation. */
  remove(): void
  timer?: ReturnType<typeof setTimeout>
}

/** Time for the library to end a sheet that is out of sight. */
const GRACE_MS = 500

interface SheetListeners {
  /** As soon as it is out of sight: from then on it can be opened again. */
  onHide: () => void
  /** Once its content has gone, too. */
  onRemove: () => void
}

/**
 * Opens and closes the library's sheet. On slow devices the library loses the end of some animations: the sheet is out
 * of sight then, but would neither go nor open again. Such a one is replaced.
 */
export function useSheetLife(listeners: SheetListeners) {
  const [generation, setGeneration] = useState(0)
  const modal = useRef<BottomSheetModal>(null)
  const [life] = useState<Life>({
    isPresented: false,
    isClosing: false,
    isLeaving: false,
    isHidden: false,
    isWantedAgain: false,
    sight: 'coming',
    generation,
    remove() {},
  })

  const hide = useEvent(() => {
    if (life.isHidden) return
    life.isHidden = true
    listeners.onHide()
  })
  const [returns, setReturns] = useState(0)
  // After the render, which may have replaced it.
  useEffect(() => void (returns && modal.current?.present()), [returns])

  const finish = useEvent(() => {
    clearTimeout(life.timer)
    if (!life.isPresented) return
    // The library may tell an end twice: the second time would end the one in its place.
    life.remove()
    setGeneration(++life.generation)
    if (life.isWantedAgain) {
      Object.assign(life, { isWantedAgain: false, sight: 'coming' })
      return setReturns((count) => count + 1)
    }
    hide()
    Object.assign(life, { isPresented: false, sight: 'coming' })
    listeners.onRemove()
  })
  const [handle] = useState(() => {
    const endIfLost = () => {
      clearTimeout(life.timer)
      life.timer = setTimeout(() => {
        if (life.sight === 'here') life.isWantedAgain = false
        else finish()
      }, GRACE_MS)
    }
    const startClosing = (way: 'close' | 'dismiss') => () => {
      // The library would keep a closed one closed for ever. And "back" is for what is still to be seen.
      if (!life.isPresented || life.isHidden) return false
      Object.assign(life, { isClosing: true, isWantedAgain: false })
      if (life.sight === 'gone') hide()
      modal.current?.[way]()
      endIfLost()
    }
    return {
      present() {
        if (life.isPresented && (life.isClosing || life.sight === 'gone')) {
          life.isWantedAgain = true
          endIfLost()
        }
        Object.assign(life, { isPresented: true, isClosing: false, isLeaving: false, isHidden: false })
        if (life.sight === 'gone') life.sight = 'coming'
        modal.current?.present()
      },
      dismiss: startClosing('dismiss'),
      close: startClosing('close'),
      onSight(isInSight: boolean) {
        life.sight = isInSight ? 'here' : 'gone'
        if (isInSight) {
          life.isWantedAgain = false
          return
        }
        // On a slow device an opening one can leave the sight for a moment and return.
        if (life.isClosing || life.isLeaving) hide()
        endIfLost()
      },
    }
  })
  const unlessReplaced =
    <Args extends unknown[]>(listener: (...args: Args) => void) =>
    (...args: Args) => {
      if (generation === life.generation) listener(...args)
    }
  return {
    generation,
    modal,
    life,
    handle,
    /** For the library: a replaced sheet's late end would close the one in its place. */
    onDismiss: unlessReplaced(finish),
    onAnimate: unlessReplaced((_from: number, to: number) => {
      life.isLeaving = to === -1
    }),
    /** Called as the sheet comes in sight or has left it. */
    onSight: unlessReplaced(handle.onSight),
  }
}
