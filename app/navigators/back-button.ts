import type { ContainerRef } from 'app/go-to/root-navigation'
import { onBackPress } from 'app/platform/navigation/back-press'
import { useEffect } from 'react'

/** The device's back button closes the current page; on the first page it leaves the app. */
export const useBackButtonHandler = (ref: ContainerRef) =>
  useEffect(
    () =>
      onBackPress(() => {
        if (!ref.current?.canGoBack()) return false
        ref.current.goBack()
      }, 'page'),
    [ref],
  )
