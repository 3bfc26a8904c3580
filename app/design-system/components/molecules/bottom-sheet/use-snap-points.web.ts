import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { useSyncExternalStore } from 'react'

type SnapPoints = BottomSheetModalProps['snapPoints']

/** The rest of the page stays free above a sheet for which the keyboard leaves too little room. */
const HIGHEST_PERCENT = 95

const page = document.documentElement
let whole = { width: page.clientWidth, height: page.clientHeight }

/** How many times the page is higher without the keyboard, which takes its share while somebody types. */
const readShrinkage = () => {
  const { clientWidth: width, clientHeight: height } = page
  const isTyping = document.activeElement?.matches('input, textarea')
  if (!isTyping || width !== whole.width || height > whole.height) whole = { width, height }
  return whole.height / height
}

const onResize = (listener: () => void) => {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}

/** A sheet rides up with the keyboard: it keeps its height as far as the page allows. */
export function useSnapPoints(snapPoints: SnapPoints): SnapPoints {
  const shrinkage = useSyncExternalStore(onResize, readShrinkage)
  if (shrinkage === 1 || !Array.isArray(snapPoints)) return snapPoints
  return snapPoints.map((point) =>
    typeof point === 'string' ? `${Math.min(Number.parseFloat(point) * shrinkage, HIGHEST_PERCENT)}%` : point,
  )
}
