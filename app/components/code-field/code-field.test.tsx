import { act, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { CodeField } from './code-field'

const Code = ({ keyboardType }: { keyboardType?: 'default' }) => {
  const [code, setCode] = useState('')
  return <CodeField value={code} setValue={setCode} cellCount={6} keyboardType={keyboardType} />
}

test.each([
  ['123 456', '123456', undefined],
  ['Your code: 123-456', '123456', undefined],
  ['1234567', '123456', undefined],
  ['١۲३৪๕６', '123456', undefined],
  ['ab 12 cd', 'ab12cd', 'default' as const],
])('pasting "%s" enters %s and blurs the field', (pasted, code, keyboardType) => {
  render(<Code keyboardType={keyboardType} />)
  const field = screen.getByRole<HTMLInputElement>('textbox')
  act(() => field.focus())
  fireEvent.change(field, { target: { value: pasted } })
  expect(field.value).toBe(code)
  expect(document.activeElement).not.toBe(field)
})
