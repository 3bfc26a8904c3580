import { placeOnBar } from './turned'

const screen = { width: 400, height: 800 }

test.each([
  ['PORTRAIT', { pageX: 150, pageY: 700 }, 50],
  ['LANDSCAPE', { pageX: 350, pageY: 450 }, 65], // the notch moves the bar
  ['LANDSCAPE_REVERSE', { pageX: 50, pageY: 450 }, 135],
] as const)('in %s, a touch at %j is %d points along the seek bar', (orientation, touch, place) => {
  expect(placeOnBar(touch, 200, { orientation, screen, insets: { top: 40, bottom: 10 } })).toBe(place)
})
