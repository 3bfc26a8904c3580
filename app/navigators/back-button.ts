import { onBackPress } from 'app/platform/back-press'
import { useEffect } from 'react'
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
