import Alert from '@blazejkustra/react-native-alert'
import type { Dialogs } from './dialogs.types'

jest.mock('@blazejkustra/react-native-alert', () => ({ prompt: jest.fn() }))

const { prompt }: Dialogs = jest.requireActual('./dialogs.ts')

test('phones ask again for a text that is too long, and keep it', () => {
  const entered = jest.fn()
  prompt(
    'Title',
    'Enter it',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: entered },
    ],
    { longest: 5 },
  )
  const shown = () => {
    const [, message, buttons, , text] = jest.mocked(Alert.prompt).mock.lastCall ?? []
    const press = Array.isArray(buttons) ? (buttons[1]?.onPress as (typed: string) => void) : undefined
    return { message, text, press }
  }
  shown().press?.('Foxtrot')
  expect(entered).not.toHaveBeenCalled()
  expect(shown()).toMatchObject({ message: '5 characters max', text: 'Foxtrot' })
  shown().press?.('Foxes')
  expect(entered).toHaveBeenCalledWith('Foxes')
})
