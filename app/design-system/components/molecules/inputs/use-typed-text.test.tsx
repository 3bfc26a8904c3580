import { fireEvent, render, screen } from '@testing-library/react'
import { isHeldOpen } from 'app/platform/hold-open'
import { useState } from 'react'
import { GeneralInput } from './general-input'

const Message = ({ given = '', returnKeyType }: { given?: string; returnKeyType?: 'search' }) => {
  const [text, setText] = useState(given)
  return (
    <>
      <GeneralInput value={text} onChangeText={setText} returnKeyType={returnKeyType} />
      <button type="button" onClick={() => setText('')}>
        Send
      </button>
    </>
  )
}

const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } })

test('a typed text holds the app open until it is sent, taken back or gone with its page', () => {
  const { unmount } = render(<Message given="GG" />)
  expect(isHeldOpen()).toBe(false)
  type('GG all')
  expect(isHeldOpen()).toBe(true)
  type('GG')
  expect(isHeldOpen()).toBe(false)
  type('GG all')
  fireEvent.click(screen.getByText('Send'))
  expect(isHeldOpen()).toBe(false)
  type('Well played')
  expect(isHeldOpen()).toBe(true)
  unmount()
  expect(isHeldOpen()).toBe(false)
})

test('what is searched for is soon typed again', () => {
  render(<Message returnKeyType="search" />)
  type('ben')
  expect(isHeldOpen()).toBe(false)
})
