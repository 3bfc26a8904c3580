import { useBottomSheet } from '@gorhom/bottom-sheet'
import { onBackPress } from 'app/platform/back-press'
import { useEffect } from 'react'

/** Going back takes the newest sheet away. It is part of the content, which exists only while the sheet is open. */
export function CloseOnBackPress() {
  const { close } = useBottomSheet()
  useEffect(() => onBackPress(close), [close])
  return null
}
