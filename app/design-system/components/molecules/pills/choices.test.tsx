import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { Select } from '../select'
import { Pills } from './pills'

const pills = ['All', 'Social', 'Events'].map((text) => ({ text }))

function Strip({ start, isSingle, tapped }: { start: number[]; isSingle?: boolean; tapped?: (at: number) => void }) {
  const [chosen, setChosen] = useState(start)
  return (
    <>
      <Pills
        pills={pills}
        selectedIndicies={chosen}
        setSelectedIndicies={setChosen}
        isSingleSelect={isSingle}
        onPillTapped={tapped}
      />
      {`chosen ${chosen}`}
    </>
  )
}

const tap = (name: string) => fireEvent.click(screen.getByText(name))

test('several pills keep the order in which they were chosen', () => {
  render(<Strip start={[2, 0]} />)
  tap('Social')
  expect(screen.getByText('chosen 2,0,1')).toBeTruthy()
  tap('All')
  expect(screen.getByText('chosen 2,1')).toBeTruthy()
})

test('in single-select, tapping the selected pill keeps it selected and is still reported', () => {
  const tapped = jest.fn()
  render(<Strip start={[0]} isSingle tapped={tapped} />)
  tap('Events')
  tap('Events')
  expect(screen.getByText('chosen 2')).toBeTruthy()
  expect(tapped.mock.calls).toEqual([[2], [2]])
})

test('a selection that has left the list is cleared; an equal new list changes nothing', () => {
  const onPress = jest.fn()
  const items = () => [{ id: 'a', title: 'Open' }]
  const { rerender } = render(<Select items={items()} selectedItem="a" onPress={onPress} />)
  rerender(<Select items={items()} selectedItem="a" onPress={onPress} />)
  expect(onPress).not.toHaveBeenCalled()
  rerender(<Select items={[{ id: 'b', title: 'Closed' }]} selectedItem="a" onPress={onPress} />)
  expect(onPress.mock.calls).toEqual([['']])
})
