import { renderHook } from '@testing-library/react'
import { useRowsInView } from './use-rows-in-view'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// Rows with heights of 300, 1000 and 300, on a screen of 500.
test.each([
  [0, ['first']],
  [150, ['tall']],
  [900, ['tall']],
  [1080, ['last']],
])('at the scroll offset %d, the rows in view are %s', (top, expected) => {
  const places = [0, 300, 1300].map((y, index) => ({ y, height: index === 1 ? 1000 : 300 }))
  const seen: string[] = []
  const screenful = { top, bottom: top + 500, first: 0, last: 2, placeOf: (index: number) => places[index] }
  const { result } = renderHook(() =>
    useRowsInView<string>(() => screenful, {
      data: ['first', 'tall', 'last'],
      keyExtractor: (item) => item,
      onViewableItemsChanged: ({ changed }) => seen.push(...changed.map(({ item }) => item)),
    }),
  )
  result.current()
  jest.advanceTimersByTime(1000)
  expect(seen).toEqual(expected)
})
