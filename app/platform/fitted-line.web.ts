import { type Ref, useLayoutEffect, useRef } from 'react'
import type { Text } from 'react-native'
import { SMALLEST, type UseFittedLine } from './fitted-line.types'

/** Letters don't shrink quite evenly. */
const ROUNDING = 0.96

function fit(line: HTMLElement, parent: HTMLElement) {
  line.style.zoom = ''
  const words = document.createRange()
  words.selectNodeContents(line)
  const widthOf = (box: HTMLElement | Range) => box.getBoundingClientRect().width
  // In fractions: a tenth of a pixel too much already costs the last letters.
  const room = Math.min(widthOf(parent), widthOf(line)) / widthOf(words)
  if (room < 0.999) line.style.zoom = String(Math.max(room * ROUNDING, SMALLEST))
}

export const useFittedLine: UseFittedLine = () => {
  const ref = useRef<HTMLElement>(null)
  // After each render: the words may have changed.
  useLayoutEffect(() => {
    const line = ref.current
    const parent = line?.parentElement
    if (!parent) return
    const observer = new ResizeObserver(() => fit(line, parent))
    observer.observe(parent)
    return () => observer.disconnect()
  })
  return { ref: ref as unknown as Ref<Text> }
}
