import { act, render, screen } from '@testing-library/react'
import { List } from './list'

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const measure = () => ({ x: 0, y: 0, width: 400, height: 100 })
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: () => ({ ...measure(), height: 900 }),
    measureFirstChildLayout: measure,
    measureItemLayout: measure,
  }
})

test('a row may report its size after a search has shortened the list', () => {
  jest.useFakeTimers()
  jest.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as never) // covered lists keep their rows
  const reports: (() => void)[] = []
  global.ResizeObserver = class {
    constructor(private callback: ResizeObserverCallback) {}
    observe = (target: Element) => reports.push(() => this.callback([{ target }] as never, this as never))
    unobserve() {}
    disconnect() {}
  } as never

  const rows = { renderItem: ({ item }: { item: string }) => <p>{item}</p>, keyExtractor: (item: string) => item }
  const { rerender } = render(<List {...rows} data={['ana', 'ben', 'cara', 'dan']} />)
  act(() => jest.runOnlyPendingTimers())
  screen.getByText('dan')
  for (const report of reports) act(report)
  rerender(<List {...rows} data={['dan']} />)
  expect(screen.queryByText('ana')).toBeNull()
  act(() => jest.runOnlyPendingTimers())
})
