import Alert from '@blazejkustra/react-native-alert'
import { wait } from 'app/utils/wait'
import { canRestart } from '../lifecycle/hold-open'
import type { Dialogs } from './dialogs.types'

jest.mock('@blazejkustra/react-native-alert', () => ({ alert: jest.fn(), prompt: jest.fn() }))

const { prompt, showAlert }: Dialogs = jest.requireActual('./dialogs.ts')

test('on phones, a prompt reopens and keeps its text if it is too long', async () => {
  const entered = jest.fn()
  prompt('Closed by Android', 'without an answer', [])
  prompt(
    'Title',
    'Enter it',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: entered },
    ],
    { longest: 5 },
  )
  const shown = async () => {
    await wait(0)
    const [, message, buttons, , text] = jest.mocked(Alert.prompt).mock.lastCall ?? []
    const press = Array.isArray(buttons) ? (buttons[1]?.onPress as (typed: string) => void) : undefined
    return { message, text, press }
  }
  ;(await shown()).press?.('Foxtrot')
  expect(entered).not.toHaveBeenCalled()
  expect(await shown()).toMatchObject({ message: '5 characters max', text: 'Foxtrot' })
  ;(await shown()).press?.('Foxes')
  expect(entered).toHaveBeenCalledWith('Foxes')
  expect(canRestart()).toBe(true)
})

test('an alert replaced by another comes back after it, unless it is obsolete by then', async () => {
  const { calls } = jest.mocked(Alert.alert).mock
  /** Shows an alert as Android does, which dismisses the open one. */
  const replace = async (...alert: Parameters<Dialogs['showAlert']>) => {
    const last = calls.at(-1)
    showAlert(...alert)
    await wait(0)
    last?.[3]?.onDismiss?.()
  }
  await replace('Ends with the activity')
  await replace('So does this one')
  calls.at(-1)?.[3]?.onDismiss?.()
  calls.length = 0

  let endSearch = () => {}
  const end = new Promise<void>((resolve) => {
    endSearch = resolve
  })
  await replace('Leave?')
  await replace('Join the search?', undefined, undefined, end)
  await replace('News')
  endSearch()
  await end
  calls.at(-1)?.[2]?.[0]?.onPress?.()
  calls.at(-1)?.[2]?.[0]?.onPress?.()
  expect(calls.map(([title]) => title)).toEqual(['Leave?', 'Join the search?', 'News', 'Leave?'])
})
