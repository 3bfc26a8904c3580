import { expect } from '@playwright/test'
import { test } from '../journeys/fixtures'
import { createLayout } from './layout'
import type { View } from './view'
import { WINDOW } from './window'

let last = 0
const view = (props: View['props'], ...children: View[]): View => ({
  tag: ++last,
  name: 'RCTView',
  props,
  children,
  handle: {},
})
const text = (words: string, props: View['props']): View => {
  const raw = { ...view({ text: words }), name: 'RCTRawText' }
  return { ...view({ fontSize: 10, lineHeight: 20, ...props }, raw), name: 'RCTText' }
}

/** The expected size of the inner view within the outer one. */
const cases: [what: string, outer: View['props'], inner: View, size: [width: number, height: number]][] = [
  [
    'a flexible view gets no height from a parent that is as high as its content',
    {},
    view({ flex: 1 }, view({ height: 50 })),
    [390, 0],
  ],
  [
    'percentages of a padded view exclude its padding',
    { width: 100, height: 40, padding: 10 },
    view({ position: 'absolute', width: '100%', height: '50%' }),
    [80, 10],
  ],
  ['a text takes the lines that it needs', { width: 60 }, text('one two three four', {}), [60, 40]],
  ['a long word is broken', { width: 60 }, text('Donaudampfschifffahrt', {}), [60, 60]],
  ['a text takes no more lines than it may', { width: 60 }, text('one two three four', { numberOfLines: 1 }), [60, 20]],
]

test('views have the same size as on real phones', ({ platform }) => {
  const surface = { ...WINDOW, isAndroid: platform === 'android' }
  const boxOf = (inner: View, textScale: number) =>
    createLayout({ ...surface, textScale })
      .place([view({}, inner)], new Map())
      .get(inner.tag)
  const heightOf = (inner: View, textScale: number) => boxOf(inner, textScale)?.height
  for (const [what, outer, inner, size] of cases) {
    const boxes = createLayout({ ...surface, textScale: 1 }).place([view({}, view(outer, inner))], new Map())
    const { width, height } = boxes.get(inner.tag) ?? {}
    expect([width, height], what).toEqual(size)
  }
  expect(heightOf(text('Hello', {}), 1.3)).toBeCloseTo(26)
  expect(heightOf(text('Hello', { allowFontScaling: false }), 1.3)).toBeCloseTo(20)
  // On Android, the limit doesn't apply to the line height.
  expect(heightOf(text('Hello', { maxFontSizeMultiplier: 1.1 }), 1.3)).toBeCloseTo(platform === 'ios' ? 22 : 26)
  // Android rounds font sizes and line heights up to whole pixels.
  const [exact, whole] = [15.4, 47 / 3].map((size) => boxOf(text('Hello', { fontSize: size, lineHeight: size }), 1))
  const compared = expect(exact?.lines)
  if (platform === 'ios') compared.not.toEqual(whole?.lines)
  else compared.toEqual(whole?.lines)
})
