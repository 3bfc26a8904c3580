import { nearestAspectRatio, SUPPORTED_IMAGE_ASPECT_RATIOS } from './aspect-ratio'

test.each([
  [1080, 1920, 9 / 16],
  [1200, 900, 1],
  [1600, 1000, 16 / 9],
  [100, 300, 9 / 16],
  [7, 8, 3 / 4],
  [25, 18, 16 / 9],
  [0, 900, 5],
])('%d × %d is shown at %d', (width, height, ratio) => {
  expect(nearestAspectRatio(width, height, SUPPORTED_IMAGE_ASPECT_RATIOS, 5)).toBe(ratio)
})
