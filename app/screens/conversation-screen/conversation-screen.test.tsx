import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { generalErrorAlert } from 'app/utils/alerts'
import { DMScreen } from './conversation-screen'

jest.mock('app/utils/alerts')

test('the first messages open one conversation, and come back when that fails', async () => {
  screens.dmScreen = DMScreen
  const app = openApp()
  const { api } = app.rootStore.environment
  const person = { id: 'user-fig', username: 'fig', profilePicUrl: '' }
  const dmContext = { id: 'new', context: 'users' as const, users: [] }
  const create = jest.spyOn(api, 'createDMContext').mockResolvedValueOnce({ kind: 'server' })
  jest.spyOn(api, 'getDMContext').mockResolvedValue({
    kind: 'ok',
    dmContext: { ...dmContext, users: [{ ...person, user_id: person.id }] },
  })
  const send = jest.spyOn(api, 'sendDM').mockResolvedValue({ kind: 'ok' })
  await app.do(() => navigationPush('dmScreen', { newDMUsers: [{ ...person, user_id: person.id }] }))
  screen.getByText(/You are sending a message request to/)

  const field = () => screen.getByRole('textbox', { name: 'Message fig' }) as HTMLTextAreaElement
  const write = (text: string) => {
    fireEvent.change(field(), { target: { value: text } })
    fireEvent.click(screen.getByRole('button', { name: 'Send' }))
  }
  await app.do(() => write('hello'))
  expect(field().value).toBe('hello')
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)

  create.mockResolvedValue({ kind: 'ok', dmContext: { ...dmContext, users: [person] } })
  await app.do(() => {
    write('hello')
    write('how are you?')
  })
  expect(create).toHaveBeenCalledTimes(2)
  expect(send.mock.calls).toEqual([
    ['new', 'hello'],
    ['new', 'how are you?'],
  ])
  expect(field().value).toBe('')
  expect(screen.queryByText(/You are sending a message request to/)).toBeNull()
})
