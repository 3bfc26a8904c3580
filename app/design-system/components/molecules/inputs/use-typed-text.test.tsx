import { fireEvent, render, screen } from '@testing-library/react'
import { isHeldOpen } from 'app/platform/lifecycle/hold-open'
import { type ComponentProps, useState } from 'react'
import { GeneralInput } from './general-input'

type Props = Pick<ComponentProps<typeof GeneralInput>, 'returnKeyType' | 'isTextKept'>

const Message = ({ given = '', ...props }: Props & { given?: string }) => {
  const [text, setText] = useState(given)
  return (
    <>
      <GeneralInput value={text} onChangeText={setText} {...props} />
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

test.each<[string, Props]>([
  ['what is searched for is soon typed again', { returnKeyType: 'search' }],
  ['what a store saves outlives the app', { isTextKept: true }],
])('%s', (_, props) => {
  render(<Message {...props} />)
  type('ben')
  expect(isHeldOpen()).toBe(false)
})
