import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { MultiSelectList } from './multi-select-list'

const items = ['a', 'b'].map((id) => ({ id, titleText: id }))

test.each([
  ['one choice, which can be deselected', true, [['b'], []]],
  ['several choices', false, [['a', 'b'], ['a']]],
])('a list of checkboxes allows %s', (_, singleSelect, [added, taken]) => {
  const onChanged = jest.fn()
  const List = () => {
    const [chosen, setChosen] = useState(['a'])
    return (
      <>
        <MultiSelectList {...{ items, singleSelect, onChanged }} selectedItems={chosen} setSelectedItems={setChosen} />
        {JSON.stringify(chosen)}
      </>
    )
  }
  render(<List />)
  fireEvent.click(screen.getByText('b'))
  expect(screen.getByText(JSON.stringify(added))).toBeTruthy()
  fireEvent.click(screen.getByText('b'))
  expect(screen.getByText(JSON.stringify(taken))).toBeTruthy()
  expect(onChanged.mock.calls).toEqual([
    ['b', true],
    ['b', false],
  ])
})
