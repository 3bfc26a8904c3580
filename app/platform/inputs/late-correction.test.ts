import { act, renderHook } from '@testing-library/react'
import { useState } from 'react'
import type { TextInput } from 'react-native'
import { useWithoutLateCorrection } from './late-correction'

jest.mock('../constants', () => ({ IS_IOS: true }))

const clear = jest.fn()
const field = { current: { clear } as unknown as TextInput }

/** Types into a new field, and then sends or deletes the text. */
const write = (typed: string, end: (type: (text: string) => void, setText: (text: string) => void) => void) => {
  const { result } = renderHook(() => {
    const [text, setText] = useState('')
    return { text, setText, type: useWithoutLateCorrection(field, text, setText) }
  })
  const type = (text: string) => act(() => result.current.type(text))
  type(typed)
  end(type, (text) => act(() => result.current.setText(text)))
  return { type, getText: () => result.current.text }
}
const send = (_: unknown, setText: (text: string) => void) => setText('')

beforeEach(() => {
  jest.useFakeTimers()
  clear.mockClear()
})
afterEach(() => jest.useRealTimers())

test('an autocorrection that comes after the text was sent leaves the field empty', () => {
  const { type, getText } = write('see you thre', send)
  type('three')
  expect(getText()).toBe('')
  expect(clear).toHaveBeenCalledTimes(1)
  type('see you three')
  expect(clear).toHaveBeenCalledTimes(2)
  jest.advanceTimersByTime(350)
  type('Three')
  expect(getText()).toBe('Three')
})

test.each([
  ['a letter', 'b'],
  ['an emoji', '👍🏽'],
])('%s begins the next text at once', (_, typed) => {
  const { type, getText } = write('see you thre', send)
  type(typed)
  expect(getText()).toBe(typed)
})

test('typing while the sent text is still being rendered loses no characters', () => {
  const { result } = renderHook(() => {
    const [text, setText] = useState('see you thre')
    return { text, setText, type: useWithoutLateCorrection(field, text, setText) }
  })
  act(() => result.current.setText(''))
  act(() => {
    result.current.type('o')
    result.current.type('ok')
  })
  expect(result.current.text).toBe('ok')
})

test('after deleting the text by hand, another can be pasted', () => {
  const { type, getText } = write('t', (type) => type(''))
  type('three')
  expect(getText()).toBe('three')
})
