import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useEvent } from 'app/utils/use-event'
import { type RefObject, useEffect, useState } from 'react'

type Timer = ReturnType<typeof setTimeout> | number

/** Time for the library to end a sheet that is out of sight. */
const GRACE_MS = 500

/** React empties the refs in a covered page, whose sheet may still be open over the page that covers it. */
function lastingRef<Handle>(): RefObject<Handle | null> {
  let latest: Handle | null = null
  return {
    get current() {
      return latest
    },
    set current(handle) {
      latest = handle ?? latest
    },
  }
}

/**
 * Opens and closes the library's sheet. On slow devices the library loses the end of some animations: the sheet is out
 * of sight then, but would neither go nor open again. Such a one is replaced.
 */
export function useSheetLife(onDismiss: () => void) {
  const [generation, setGeneration] = useState(0)
  const [modal] = useState(lastingRef<BottomSheetModal>)
  const [life] = useState({ isPresented: false, isClosing: false, isInSight: false, remove() {}, timer: 0 as Timer })

  const finish = useEvent(() => {
    clearTimeout(life.timer)
    if (!life.isPresented) return
    Object.assign(life, { isPresented: false, isInSight: false })
    onDismiss()
  })
  const [handle] = useState(() => {
    const endIfLost = () => {
      clearTimeout(life.timer)
      life.timer = setTimeout(() => {
        if (life.isInSight) return
        life.remove()
        setGeneration((count) => count + 1)
        finish()
      }, GRACE_MS)
    }
    const startClosing = (way: 'close' | 'dismiss') => () => {
      if (!life.isPresented) return // closed already: the library would keep it closed for ever
      life.isClosing = true
      modal.current?.[way]()
      endIfLost()
    }
    return {
      present() {
        if (life.isPresented) endIfLost()
        Object.assign(life, { isPresented: true, isClosing: false })
        modal.current?.present()
      },
      dismiss: startClosing('dismiss'),
      close: startClosing('close'),
      /** Called as the sheet comes in sight or has left it. */
      onSight(isInSight: boolean) {
        life.isInSight = isInSight
        if (!isInSight) endIfLost()
      },
    }
  })
  // Without its owner the library would leave a sheet that has only begun to open.
  useEffect(() => handle.dismiss, [handle])

  return { generation, modal, life, handle, finish }
}
