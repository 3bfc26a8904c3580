import type { Insets } from 'react-native'

const known = new Map<string, string>()
let sheet: CSSStyleSheet | null = null

/**
 * Browsers have no hit slop. Returns a class that puts a larger, transparent box behind the content: a pseudo-element,
 * which saves an extra element for every button.
 */
export function reachBeyond(hitSlop: number | Insets) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop
  const inset = [top, right, bottom, left].map((side) => `${-side}px`).join(' ')
  const found = known.get(inset)
  if (found) return found
  const name = `reach-${known.size}`
  sheet ??= document.head.appendChild(document.createElement('style')).sheet
  sheet?.insertRule(`.${name}::before { content: ''; position: absolute; inset: ${inset}; pointer-events: auto }`)
  known.set(inset, name)
  return name
}
