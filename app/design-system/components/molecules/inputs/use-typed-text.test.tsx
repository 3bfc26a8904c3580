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

test('typed text holds the app open until it is sent, undone or unmounted', () => {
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
  ['a search field', { returnKeyType: 'search' }],
  ['a field whose text is saved', { isTextKept: true }],
])('text typed into %s doesn’t hold the app open', (_, props) => {
  render(<Message {...props} />)
  type('ben')
  expect(isHeldOpen()).toBe(false)
})
