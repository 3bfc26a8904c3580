import { cropPicture } from './crop-picture'

const mockCrop = jest.fn()
jest.mock('expo-image-manipulator', () => {
  const steps = {
    crop: (part: object) => mockCrop(part) ?? steps,
    resize: () => steps,
    renderAsync: async () => ({ saveAsync: async () => ({ uri: 'file:///cropped.jpg' }) }),
  }
  return { ImageManipulator: { manipulate: () => steps }, SaveFormat: {} }
})

test.each([
  ['as it is', 4000, { originX: 3000, originY: 2000, width: 1000, height: 1000 }],
  ['from a smaller copy, within its edges', 16_384, { originX: 3072, originY: 2048, width: 1023, height: 1023 }],
])('the corner of a picture is cut %s', async (_, width, part) => {
  const height = (width * 3) / 4
  const side = width / 4
  const corner = { originX: width - side, originY: height - side, width: side, height: side }
  await cropPicture({ path: 'p', mime: 'image/jpeg', width, height, size: 1 }, corner, { width: 500, height: 500 })
  expect(mockCrop).toHaveBeenLastCalledWith(part)
})
