import { IS_WEB } from 'app/platform/constants'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Always true in browsers, which don't report the keyboard. */
export function useKeyboardShown() {
  const [isShown, setIsShown] = useState(() => IS_WEB || Keyboard.isVisible())
  useEffect(() => {
    if (IS_WEB) return
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return isShown
}
