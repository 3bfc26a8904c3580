import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useState } from 'react'

/**
 * Whether the component's page is the visible one; always true outside of pages. A page's full-screen overlays must
 * hide with it: a covered page is frozen and couldn't close them.
 */
export function useIsPageShown() {
  const navigation = use(NavigationContext)
  const [isShown, setIsShown] = useState(true)
  useEffect(() => {
    if (!navigation) return
    setIsShown(navigation.isFocused())
    const stops = [
      navigation.addListener('focus', () => setIsShown(true)),
      navigation.addListener('blur', () => setIsShown(false)),
    ]
    return () => stops.forEach((stop) => void stop())
  }, [navigation])
  return isShown
}
