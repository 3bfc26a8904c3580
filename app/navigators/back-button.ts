import { type NavigationProp, type ParamListBase, useFocusEffect } from '@react-navigation/native'
import { onBackPress } from 'app/platform/back-press'
import { useCallback, useEffect } from 'react'
import type { ContainerRef } from './root-navigation'

/** Closes the page on screen at a press of the device's back button; on the first page the press leaves the app. */
export const useBackButtonHandler = (ref: ContainerRef) =>
  useEffect(
    () =>
      onBackPress(() => {
        if (!ref.current?.canGoBack()) return false
        ref.current.goBack()
      }, 'page'),
    [ref],
  )

type Navigation = NavigationProp<ParamListBase> & { pop?: () => void }

const canPop = (navigation?: Navigation): boolean => {
  if (!navigation) return false
  const { type, index } = navigation.getState()
  return (type === 'stack' && index > 0) || canPop(navigation.getParent())
}

/** For a page that may stand alone in a tab of a home opened for it: the press closes it instead of changing the tab. */
export const usePopOnBackButtonPress = (navigation: Navigation) =>
  useFocusEffect(
    useCallback(
      () =>
        onBackPress(() => {
          if (!canPop(navigation)) return false
          navigation.pop?.()
        }, 'page'),
      [navigation],
    ),
  )
