import { fireEvent, screen } from '@testing-library/react'
import { goToLFGScreen } from 'app/go-to'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp, signedIn } from 'app/navigators/testing/open-app'
import { until } from 'app/utils/testing/until'
import { DMScreen } from './conversation-screen'

test('the first messages create one conversation, stay in order, and wait if creating it fails', async () => {
  screens.dmScreen = DMScreen
  const app = openApp()
  const { api } = app.rootStore.environment
  const person = { id: 'user-fig', username: 'fig', profilePicUrl: '' }
  const dmContext = { id: 'new', context: 'users' as const, users: [] }
  const create = jest.spyOn(api, 'createDMContext').mockResolvedValueOnce({ kind: 'server' })
  jest.spyOn(api, 'joinDM').mockResolvedValue({ kind: 'bad-request' })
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
  await app.do(() => {
    write('hello')
    write('how are you?')
  })
  expect(field().value).toBe('')
  screen.getByRole('group', { name: 'Not sent: hello' })
  await until(() => !!screen.queryByRole('group', { name: 'Waits for the message above: how are you?' }))

  create.mockResolvedValue({ kind: 'ok', dmContext: { ...dmContext, users: [person] } })
  await app.do(() => fireEvent.change(field(), { target: { value: 'I was thinking' } }))
  await app.do(() => fireEvent.click(screen.getByRole('button', { name: 'Try again' })))
  await until(() => send.mock.calls.length === 2)
  expect(create).toHaveBeenCalledTimes(2)
  expect(send.mock.calls.map(([chat, text]) => [chat, text])).toEqual([
    ['new', 'hello'],
    ['new', 'how are you?'],
  ])
  expect(field().value).toBe('I was thinking')
  expect(screen.queryByText(/You are sending a message request to/)).toBeNull()
})

test('a blocked user can take back an unsent message, but not retry it', async () => {
  screens.dmScreen = DMScreen
  const app = openApp()
  const { directMessageStore, environment } = app.rootStore
  const dmContext = { id: 'known', context: 'users' as const, users: [] }
  jest.spyOn(environment.api, 'getDMContext').mockResolvedValue({ kind: 'ok', dmContext })
  jest.spyOn(environment.api, 'sendDM').mockResolvedValue({ kind: 'not-found' })
  await app.do(() => navigationPush('dmScreen', { dmContextId: 'known' }))
  directMessageStore.changeDraft('known', { text: 'hello' })
  await app.do(() => directMessageStore.sendDraft('known'))
  await until(() => !!screen.queryByText('You can no longer write here.'))
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull()
  await app.do(() => fireEvent.click(screen.getByRole('button', { name: 'Take back' })))
  expect(directMessageStore.drafts.get('known')?.text).toBe('hello')
})

test('declining an open message request deletes it and closes its page', async () => {
  screens.dmScreen = DMScreen
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const app = openApp()
  const { directMessageStore, environment } = app.rootStore
  const sender = 'user-fig'
  const dmContext = { id: 'new', users: [], is_pending_message_request: 1, message_request_sender_user_id: sender }
  jest.spyOn(environment.api, 'getDMContext').mockResolvedValue({ kind: 'ok', dmContext })
  jest.spyOn(environment.api, 'declinePendingDM').mockResolvedValue({ kind: 'ok' })
  await app.do(() => directMessageStore.getDMContext('new'))
  directMessageStore
    .getContext('new')
    ?.addMessage({ id: '1', user_id: sender, direct_messages_context_id: 'new', type: 'text', text: 'Hi!' })
  await app.do(() => navigationPush('dmScreen', { dmContextId: 'new' }))
  await app.do(() => fireEvent.click(screen.getByRole('button', { name: 'Remove' })))
  await app.do(() => fireEvent.click(screen.getByRole('button', { name: 'Remove message and ignore' })))
  expect(directMessageStore.getContext('new')).toBeNull()
  expect(screen.queryByText('Hi!')).toBeNull()
  expect(app.getPages().join()).not.toContain('dmScreen')
  expect(warn).not.toHaveBeenCalled()
})

test('a chat that fails to load offers a retry', async () => {
  screens.dmScreen = DMScreen
  const app = openApp()
  const dmContext = { id: 'known', context: 'groups' as const, name: 'Night Shift', users: [] }
  jest
    .spyOn(app.rootStore.environment.api, 'getDMContext')
    .mockResolvedValueOnce({ kind: 'unknown' })
    .mockResolvedValue({ kind: 'ok', dmContext })
  await app.do(() => navigationPush('dmScreen', { dmContextId: 'known' }))
  expect(screen.queryByText('Night Shift')).toBeNull()
  await app.do(() => fireEvent.click(screen.getByRole('button', { name: 'Try again' })))
  screen.getByText('Night Shift')
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull()
})

async function openLobbyChat({ isLoaded = true } = {}) {
  screens.dmScreen = DMScreen
  const lobbyUsers = [{ user_id: 'user-ben', username: 'ben' }]
  const app = openApp({
    ...signedIn,
    lobbyStore: { lobby: { id: 'lobby', lead_user_id: 'user-ben', lobbyUsers }, dmContextId: 'chat' },
  })
  const { environment, lobbyStore } = app.rootStore
  const dmContext = { id: 'chat', context: 'lobbies' as const, users: [] }
  const loading = isLoaded ? Promise.resolve({ kind: 'ok' as const, dmContext }) : new Promise<never>(() => {})
  jest.spyOn(environment.api, 'getDMContext').mockReturnValue(loading)
  const open = () => app.do(() => navigationPush('dmScreen', { dmContextId: 'chat', entryPoint: 'lobby' }))
  await app.do(() => navigationPush('homeStack'))
  await open()
  return { app, lobbyStore, open }
}

test('going back from a lobby’s chat opens the lobby, but opening the search page from it doesn’t', async () => {
  const { app, lobbyStore, open } = await openLobbyChat()
  await app.do(() => goToLFGScreen())
  expect(app.getPages().join()).not.toContain('dmScreen')
  expect(lobbyStore.shouldOpenLobby).toBe(false)

  await open()
  await app.do(() => app.container()?.goBack())
  expect(lobbyStore.shouldOpenLobby).toBe(true)
})

test('going back from a lobby’s chat opens the lobby at once, even if the chat is still loading', async () => {
  const { app, lobbyStore } = await openLobbyChat({ isLoaded: false })
  jest.spyOn(app.rootStore.environment.api, 'getCurrentLobby').mockReturnValue(new Promise(() => {}))
  await app.do(() => app.container()?.goBack())
  expect(lobbyStore.shouldOpenLobby).toBe(true)
})

test('being removed from a lobby closes its chat without opening the lobby, even if the lobby fails to load', async () => {
  const { app, lobbyStore } = await openLobbyChat()
  const { directMessageStore, environment } = app.rootStore
  jest.spyOn(environment.api, 'getCurrentLobby').mockResolvedValue({ kind: 'cannot-connect', temporary: true })
  await app.do(() => directMessageStore.removeContext('chat'))
  expect(app.getPages().join()).not.toContain('dmScreen')
  expect(lobbyStore.shouldOpenLobby).toBe(false)
})
