import { convertSource } from './convert-source'

jest.mock('app/platform/constants', () => ({ DEVICE_PIXEL_RATIO: 2.625 }))

const HOST = 'https://img.tolva.test/a.png'

test.each([
  ['the width of the style', `${HOST}?width=5&v=1`, { width: 40, height: 9 }, undefined, `${HOST}?width=105&v=1`],
  ['the height beside a width in percent', HOST, { width: '100%', height: 50 }, undefined, `${HOST}?height=131.25`],
  ['a hundred points without a size', HOST, [{ width: 40 }], undefined, `${HOST}?width=262.5`],
  ['the size in `optimizationParams`', HOST, { width: 40 }, { width: 0, height: 20 }, `${HOST}?height=52.5`],
  ['none if `optimizationParams` is empty', HOST, { width: 40 }, {}, HOST],
  ['none for a picked picture', 'blob:https://tolva.test/1', { width: 40 }, undefined, 'blob:https://tolva.test/1'],
  ['none for a path', 'pictures/a.png', { width: 40 }, undefined, 'pictures/a.png'],
  ['none for an invalid URL', 'https://', { width: 40 }, undefined, 'https://'],
])('requested image size: %s', (_, uri, style, params, expected) => {
  expect(convertSource({ uri, headers: { a: 'b' } }, style as object, params)).toEqual({
    uri: expected,
    headers: { a: 'b' },
  })
})
