import { act, fireEvent, render } from '@testing-library/react'
import { Image } from './image'
import { Photo } from './photo'

const A = 'https://img.tolva.test/a.png'
const B = 'https://img.tolva.test/b.png'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function goOnline(isOnline: boolean) {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline)
  act(() => {
    window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'))
    jest.advanceTimersByTime(1000)
  })
}

/** The URL that the picture is loading or showing; undefined after a failure. */
const shown = () => {
  const { src = '' } = document.querySelector('img') ?? {}
  return src.startsWith('https:') ? src : undefined
}
const fail = () => act(() => void fireEvent.error(document.querySelector('img') as HTMLImageElement))

test.each([
  ['an Image', (uri: string) => <Image source={uri} optimizationParams={{}} />],
  ['a Photo', (uri: string) => <Photo source={uri} optimizationParams={{}} />],
])('%s that failed offline reloads once the network is back', (_, draw) => {
  const { rerender } = render(draw(A))
  goOnline(false)
  fail()
  expect(shown()).toBeUndefined()
  goOnline(true)
  expect(shown()).toBe(A)

  fail() // the request began before the network returned
  expect(shown()).toBeUndefined()
  act(() => void jest.advanceTimersByTime(5000))
  expect(shown()).toBe(A)

  fail()
  rerender(draw(B)) // a recycled row
  const picture = document.querySelector('img')
  expect(shown()).toBe(B)
  goOnline(false)
  goOnline(true)
  expect(document.querySelector('img')).toBe(picture)
})
