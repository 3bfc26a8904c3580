import { frameOf, mediaBox } from './frame'

test.each([
  [
    { width: 1080, height: 1920 },
    { width: '100%', aspectRatio: 0.5625 },
  ],
  [
    { width: 1000, height: 800, useNearestSupportedAspectRatio: true },
    { width: '100%', aspectRatio: 1 },
  ],
  [
    { width: 900, height: 500, useNearestSupportedAspectRatio: true },
    { width: '100%', aspectRatio: 16 / 9 },
  ],
  [
    { width: 854, height: 480, useNearestSupportedAspectRatio: true },
    { width: '100%', aspectRatio: 854 / 480 },
  ],
  [
    { width: 1000, height: 800 },
    { width: '100%', aspectRatio: 1.25 },
  ],
  [
    { width: 1000, height: 800, containerWidth: 300, containerHeight: 100 },
    { width: 300, height: 100 },
  ],
  [
    { width: null, height: 800, containerWidth: 300, containerHeight: 100 },
    { width: '100%', aspectRatio: 16 / 9 },
  ],
])('%j has the frame %j', (size, style) => {
  expect(frameOf(size).style).toEqual(style)
})

test('an upright video in a wide frame has bars beside it, or is cropped', () => {
  expect(mediaBox(16 / 9, 9 / 16, 'contain')).toHaveProperty('height', '100%')
  expect(mediaBox(16 / 9, 9 / 16, 'cover')).toHaveProperty('width', '100%')
})
