import { convertSource } from './convert-source'

jest.mock('app/platform/constants', () => ({ DEVICE_PIXEL_RATIO: 2.625 }))

const HOST = 'https://img.tolva.test/a.png'

test.each([
  ['the width of the style', `${HOST}?width=5&v=1`, { width: 40, height: 9 }, undefined, `${HOST}?width=105&v=1`],
  ['the height beside a width in percent', HOST, { width: '100%', height: 50 }, undefined, `${HOST}?height=131.25`],
  ['a hundred points without a size', HOST, [{ width: 40 }], undefined, `${HOST}?width=262.5`],
  ['the size asked for', HOST, { width: 40 }, { width: 0, height: 20 }, `${HOST}?height=52.5`],
  ['nothing when asked for nothing', HOST, { width: 40 }, {}, HOST],
  ['nothing for a picked picture', 'blob:https://tolva.test/1', { width: 40 }, undefined, 'blob:https://tolva.test/1'],
  ['nothing for a path', 'pictures/a.png', { width: 40 }, undefined, 'pictures/a.png'],
  ['nothing for an address that is none', 'https://', { width: 40 }, undefined, 'https://'],
])('a picture is asked for at %s', (_, uri, style, params, expected) => {
  expect(convertSource({ uri, headers: { a: 'b' } }, style as object, params)).toEqual({
    uri: expected,
    headers: { a: 'b' },
  })
})
