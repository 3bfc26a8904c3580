import { type Ref, useLayoutEffect, useRef } from 'react'
import type { Text } from 'react-native'
import type { UseFittedLine } from './fitted-line.types'
import { getTextScale } from './text-scale'

/** Letters don't shrink quite evenly: it may take several steps. */
const STEP = 0.98

/** The smallest scale. Text enlarged by the user may shrink to its normal size. */
const getSmallest = () => Math.min(0.7, 1 / getTextScale())

function fit(line: HTMLElement, parent: HTMLElement) {
  const words = document.createRange()
  words.selectNodeContents(line)
  const widthOf = (box: HTMLElement | Range) => box.getBoundingClientRect().width
  // In fractions: a tenth of a pixel too much already costs the last letters.
  const findRoom = () => Math.min(widthOf(parent), widthOf(line)) / widthOf(words)

  line.style.zoom = ''
  const smallest = getSmallest()
  let zoom = 1
  for (let room = findRoom(); room < 0.9999 && zoom > smallest; room = findRoom()) {
    zoom = Math.max(zoom * room * STEP, smallest)
    line.style.zoom = String(zoom)
  }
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
