import { act, render, screen } from '@testing-library/react'
import { List } from './list'

const HEIGHT = 100
const SCREEN = 300

/** Simulates a browser's layout with equally high rows. The returned function reports their height, or a new one. */
const layOut = () => {
  let report: (entries: object[]) => void = () => {}
  const watched = new Set<Element>()
  global.ResizeObserver = class {
    constructor(callback: ResizeObserverCallback) {
      report = callback as never
    }
    observe = (target: Element) => void watched.add(target)
    unobserve = (target: Element) => void watched.delete(target)
    disconnect() {}
  } as never
  jest.spyOn(Element.prototype, 'clientHeight', 'get').mockReturnValue(SCREEN)
  jest.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue({ height: HEIGHT } as DOMRect)
  return (height = HEIGHT) =>
    act(() => report([...watched].map((target) => ({ target, borderBoxSize: [{ blockSize: height }] }))))
}

const names = (count: number, prefix = 'row') => Array.from({ length: count }, (_, place) => `${prefix} ${place}`)
const rows = { renderItem: ({ item }: { item: string }) => <p>{item}</p>, keyExtractor: (item: string) => item }
const shown = () => screen.queryAllByText(/./, { selector: 'p' }).map((row) => row.textContent)

/** The scrolling element, and a function that scrolls it. */
const scroller = () => {
  const node = [...document.querySelectorAll('div')].find((div) => getComputedStyle(div).overflowY === 'auto')
  if (!node) throw new Error('Nothing scrolls')
  return {
    node,
    to: (offset: number) =>
      act(() => {
        node.scrollTop = offset
        node.dispatchEvent(new Event('scroll'))
      }),
  }
}

test('only rows near the visible ones are rendered, and onEndReached is called once per length', async () => {
  layOut()
  const onEndReached = jest.fn()
  const { rerender } = render(<List {...rows} data={names(50)} onEndReached={onEndReached} />)
  expect(shown()).toContain('row 3')
  expect(shown()).not.toContain('row 30')

  scroller().to(3000)
  expect(shown()).toEqual(expect.arrayContaining(['row 30', 'row 31', 'row 32']))
  expect(shown()).not.toContain('row 3')
  expect(onEndReached).not.toHaveBeenCalled()

  scroller().to(4700)
  scroller().to(4690)
  expect(onEndReached).toHaveBeenCalledTimes(1)
  rerender(<List {...rows} data={names(51)} onEndReached={onEndReached} />)
  expect(onEndReached).toHaveBeenCalledTimes(2)
})

test('visible rows stay in place when rows above are added or grow; at the top, new rows show', () => {
  const report = layOut()
  const old = names(50)
  const { rerender } = render(<List {...rows} data={old} />)
  rerender(<List {...rows} data={['first', ...old]} />)
  expect(scroller().node.scrollTop).toBe(0)
  expect(shown()).toContain('first')

  scroller().to(1000)
  rerender(<List {...rows} data={['new 1', 'new 2', 'first', ...old]} />)
  expect(scroller().node.scrollTop).toBe(1200)
  expect(shown()).toContain('row 9')

  const above = shown().indexOf('row 9')
  report(HEIGHT + 10)
  expect(scroller().node.scrollTop).toBe(1200 + above * 10)
})

test('a visible row stays in place even if more rows are added above it than are rendered', () => {
  layOut()
  const old = names(50)
  const { rerender } = render(<List {...rows} data={old} />)
  scroller().to(300)
  jest.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue({ height: 2 * HEIGHT } as DOMRect)
  rerender(<List {...rows} data={old.toSpliced(1, 0, ...names(30, 'new'))} />)
  expect(shown()).toContain('row 3')
})

test('a late size report doesn’t break a list that a search has shortened', () => {
  const report = layOut()
  const { rerender } = render(<List {...rows} data={['ana', 'ben', 'cara', 'dan']} />)
  screen.getByText('dan')
  rerender(<List {...rows} data={['dan']} />)
  report()
  expect(shown()).toEqual(['dan'])
})
