import { render } from '@testing-library/react'
import { SwipeableCell, SwipeableCellContextModel } from '.'

test('an open row closes when its hidden item is removed', () => {
  const context = SwipeableCellContextModel.create()
  const row = { swipeableCellContext: context, index: 3, state: 'openRight' } as const
  const { rerender } = render(<SwipeableCell {...row} rightHiddenItem="Delete" />)
  expect(context.activeIndex).toBe(3)
  rerender(<SwipeableCell {...row} />)
  expect(context.activeIndex).toBe(null)
})
