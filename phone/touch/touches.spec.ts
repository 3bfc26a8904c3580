import { expect } from '@playwright/test'
import { test } from '../journeys/fixtures'
import { createLayout } from '../views/layout'
import { readWindows } from '../views/native-views'
import type { View } from '../views/view'
import { WINDOW } from '../views/window'
import { findTarget } from './touches'

let last = 0
const view = (testID: string | undefined, props: View['props'], ...children: View[]): View => ({
  tag: ++last,
  name: 'RCTView',
  props: { position: 'absolute', testID, ...props },
  children,
  handle: {},
})
const square = { left: 100, top: 100, width: 100, height: 100 }
const whole = { left: 0, top: 0, width: 390, height: 844 }
const button = view('button', square)
const overlay = (props: View['props']) => ({
  ...view('overlay', {}, view('layer', props)),
  name: 'RNSFullWindowOverlay',
})

/** Which view gets a touch at `place`, by `testID`. On Android it is the same as on iOS, unless given. */
const cases: [what: string, views: View[], place: [x: number, y: number], ios: string, android?: string][] = [
  ['the view in front', [button, view('front', square)], [150, 150], 'front'],
  ['the view with the higher zIndex', [view('front', { ...square, zIndex: 1 }), button], [150, 150], 'front'],
  [
    'a view whose hitSlop reaches beyond its edge',
    [button, view('near', { ...square, top: 200, hitSlop: 30 })],
    [150, 180],
    'near',
  ],
  ['a button under a view that only does layout', [button, view(undefined, whole)], [150, 150], 'button'],
  [
    'a button under a view that takes no touches',
    [button, view('cover', { ...whole, pointerEvents: 'none' })],
    [150, 150],
    'button',
  ],
  [
    'a transparent view, but only on Android',
    [button, view('faint', { ...whole, opacity: 0.01 })],
    [150, 150],
    'button',
    'faint',
  ],
  [
    'no view that an animation has moved out of its parent',
    [
      view(
        'box',
        { ...square, opacity: 0.9 },
        view('moved', { ...whole, width: 50, height: 50, transform: [{ translateX: 150 }] }),
      ),
    ],
    [270, 120],
    'page',
  ],
  [
    'a view that the layout places outside its parent',
    [view('box', { ...square, opacity: 0.9 }, view('out', { left: 150, top: 0, width: 50, height: 50 }))],
    [270, 120],
    'out',
  ],
  ['an overlay', [overlay({ ...whole, pointerEvents: 'auto' }), button], [150, 150], 'layer'],
  [
    'a button under an overlay that lets touches through',
    [overlay({ ...whole, pointerEvents: 'box-none' }), button],
    [150, 150],
    'button',
  ],
]

test('a touch reaches the same view as on real phones', ({ platform }) => {
  for (const [what, views, place, ios, android = ios] of cases) {
    const surface = { ...WINDOW, isAndroid: platform === 'android', textScale: 1 }
    const page = view('page', whole, ...views)
    const boxes = createLayout(surface).place([page], new Map())
    const { windows } = readWindows(
      { window: WINDOW, views: () => [page], boxes: () => boxes, offsets: new Map() },
      platform,
    )
    expect(findTarget(windows, place, platform)?.view.props.testID, what).toBe(platform === 'ios' ? ios : android)
  }
})
