import { fireEvent } from '@testing-library/react'
import { onBackPress } from './back-press'

test('Escape closes a dialog before a sheet that has opened under it', () => {
  const closed: string[] = []
  const open = (name: string, closes?: 'dialog') => {
    const close = onBackPress(() => {
      closed.push(name)
      close()
    }, closes)
  }
  open('menu')
  open('question', 'dialog')
  open('found group')
  for (let times = 0; times < 3; times++) fireEvent.keyDown(window, { key: 'Escape' })
  expect(closed).toEqual(['question', 'found group', 'menu'])
})
