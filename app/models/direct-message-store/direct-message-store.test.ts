import { isNotFound } from 'app/api/result'
import { showAlert } from 'app/platform/overlays/dialogs'
import { until } from 'app/utils/testing/until'
import { CODE } from 'server/world/people'
import { RootStoreModel } from '../root-store/root-store'
import { storesForEachTest } from '../testing/start-stores'
import { placeOf } from './unsent-messages'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))

const app = storesForEachTest()
afterEach(() => void jest.mocked(showAlert).mockClear())

test('a chat ended by a block leaves the inbox on reload, but not after a failed request', async () => {
  const { directMessageStore, reportStore } = app.stores
  await app.signIn('ana')
  const chat = 'chat-ana-ben'
  await until(() => directMessageStore.getContext(chat) !== null)

  await app.local.fail({ method: 'GET', path: `/dm-contexts/${chat}`, status: 500 })
  await directMessageStore.getDMContext(chat)
  expect(directMessageStore.getContext(chat)).not.toBeNull()

  directMessageStore.changeDraft(chat, { text: 'You' })
  await reportStore.blockUser('user-ben')
  await directMessageStore.getAllDMContexts()
  await until(() => directMessageStore.getContext(chat) === null)
  expect(await directMessageStore.createDMContext(['user-ben'])).toMatchObject({ code: 'CANNOT_CHAT' })
})

test('a blocked user’s draft stays until they delete it', async () => {
  const { directMessageStore } = app.stores
  await app.signIn('ana')
  const chat = 'chat-ana-ben'
  await until(() => directMessageStore.getContext(chat) !== null)
  directMessageStore.changeDraft(chat, { text: 'We won, and you' })

  const ben = await app.signInElsewhere('ben')
  await ben.reportStore.blockUser('user-ana')
  await directMessageStore.getDMContext(chat)
  await directMessageStore.joinDM(chat)
  expect(directMessageStore.drafts.get(chat)?.text).toBe('We won, and you')
  directMessageStore.sendDraft(chat)
  await until(() => isNotFound(directMessageStore.outgoing[0]?.failure ?? { kind: 'ok' }))

  for (const refused of [...directMessageStore.outgoing]) directMessageStore.takeBack(refused)
  directMessageStore.changeDraft(chat, { text: '' })
  await directMessageStore.getDMContext(chat)
  expect(directMessageStore.getContext(chat)).toBeNull()
})

test('the first message of a new chat can be resent from an alert if its page isn’t open', async () => {
  const { directMessageStore } = app.stores
  await app.signIn('ana')
  const place = 'user-ben,user-rowan'
  await app.local.fail({ method: 'POST', path: '/dm-contexts', status: 403, body: { code: 'CANNOT_CHAT' } })
  directMessageStore.changeDraft(place, { text: 'hello' })
  directMessageStore.sendDraft(place, { userIds: place.split(','), isAdminSupport: false })
  await until(() => jest.mocked(showAlert).mock.calls.length > 0)
  const [title, , buttons] = jest.mocked(showAlert).mock.lastCall ?? []
  expect(title).toContain('can’t be in one chat')
  buttons?.at(-1)?.onPress?.('')
  await until(() => directMessageStore.outgoing[0]?.state === 'sent')
  expect(await app.askedBy('POST', '/dm-contexts/')).toHaveLength(1)
})

test('after a restart, an alert can return unsent first messages to their field', async () => {
  const newChat = { userIds: ['user-rowan'], isAdminSupport: false }
  const place = placeOf(newChat)
  const fail = () => app.local.fail({ method: 'POST', path: '/dm-contexts', status: 500, times: 2 })
  await app.signIn('ana')
  await fail()
  for (const text of ['hello', 'how are you?']) {
    app.stores.directMessageStore.changeDraft(place, { text })
    app.stores.directMessageStore.sendDraft(place, newChat)
  }
  const alerts = jest.mocked(showAlert).mock.calls
  await until(() => alerts.length === 1)
  const saved = JSON.parse(JSON.stringify(app.stores.directMessageStore.snapshotForStorage))
  const { directMessageStore, userStore } = RootStoreModel.create({ directMessageStore: saved }, app.stores.environment)
  await userStore.login('ana', CODE)
  await until(() => alerts.length === 2)
  alerts[1]?.[2]?.[0]?.onPress?.('')
  expect(directMessageStore.drafts.get(place)?.text).toBe('hello\nhow are you?')
  expect(directMessageStore.outgoing).toHaveLength(0)
  await userStore.logout()
})

test('if a chat ended while the app was closed, an alert shows the text of its unsent messages', async () => {
  await app.signIn('ana')
  const chat = 'chat-ana-ben'
  await app.local.fail({ method: 'POST', path: `/dm-contexts/${chat}/dm`, status: 500, times: 2 })
  for (const text of ['We won', 'and you?']) {
    app.stores.directMessageStore.changeDraft(chat, { text })
    app.stores.directMessageStore.sendDraft(chat)
  }
  const saved = JSON.parse(JSON.stringify(app.stores.directMessageStore.snapshotForStorage))
  app.stores.directMessageStore.clearUnsent()
  await (await app.signInElsewhere('ben')).reportStore.blockUser('user-ana')

  const { directMessageStore, userStore } = RootStoreModel.create({ directMessageStore: saved }, app.stores.environment)
  await userStore.login('ana', CODE)
  const alerts = jest.mocked(showAlert).mock.calls
  await until(() => alerts.length === 1)
  expect(alerts[0]?.slice(0, 2)).toEqual(['Your message couldn’t be sent.', 'We won\nand you?'])
  expect(directMessageStore.outgoing).toHaveLength(0)
  await userStore.logout()
})

test('a message request that another device has declined leaves the list, an accepted one becomes a chat', async () => {
  const { directMessageStore } = app.stores
  await app.signIn('ana')
  await until(() => directMessageStore.pendingDMContextCount === 2)
  const elsewhere = (await app.signInElsewhere('ana')).directMessageStore
  expect((await elsewhere.declinePendingDM('chat-ana-hazelnut')).kind).toBe('ok')
  expect((await elsewhere.acceptPendingDM('chat-ana-foxglove')).kind).toBe('ok')
  await directMessageStore.getPendingDMContexts()
  await until(() => directMessageStore.pendingDMContextCount === 0)
  expect(directMessageStore.getContext('chat-ana-hazelnut')).toBeNull()
  expect(directMessageStore.getContext('chat-ana-foxglove')).not.toBeNull()
})

test('a sent message shows in the inbox even if its chat isn’t open', async () => {
  const { directMessageStore } = app.stores
  await app.signIn('ana')
  await until(() => directMessageStore.getContext('chat-ana-ben') !== null)
  directMessageStore.changeDraft('chat-ana-ben', { text: 'On my way' })
  directMessageStore.sendDraft('chat-ana-ben')
  await until(() => directMessageStore.orderedContexts()[0]?.newest.text === 'On my way')
})

test('a draft and an unsent message to a new contact move to the chat that the contact starts', async () => {
  const { directMessageStore } = app.stores
  await app.signIn('ana')
  const newChat = { userIds: ['user-rowan'], isAdminSupport: false }
  const place = placeOf(newChat)
  directMessageStore.watchPlace(place)
  await app.local.fail({ method: 'POST', path: '/dm-contexts', status: 500, times: 2 })
  directMessageStore.changeDraft(place, { text: 'Hi, it’s me' })
  directMessageStore.sendDraft(place, newChat)
  directMessageStore.changeDraft(place, { text: 'Are you' })
  await until(() => !!directMessageStore.outgoing[0]?.failure)

  const theirs = (await app.signInElsewhere('rowan')).directMessageStore
  const created = await theirs.createDMContext(['user-ana'])
  const id = created.kind === 'ok' ? created.id : ''
  await directMessageStore.getDMContext(id)
  expect(directMessageStore.drafts.get(id)?.text).toBe('Are you')
  expect(directMessageStore.orderedContexts()[0]?.id).toBe(id) // otherwise the user couldn't open it
  for (const failed of directMessageStore.outgoing) directMessageStore.sendAgain(failed)
  await until(() => directMessageStore.getContext(id)?.newest.text === 'Hi, it’s me')
})

test('if two strangers write at once, the second message waits until its sender accepts the chat', async () => {
  const { directMessageStore } = app.stores
  await app.signIn('ana')
  const created = await directMessageStore.createDMContext(['user-root'])
  const id = created.kind === 'ok' ? created.id : ''
  const theirs = (await app.signInElsewhere('root')).directMessageStore
  await theirs.getDMContext(id)
  await theirs.getContext(id)?.sendDM('Hi!')

  directMessageStore.changeDraft(id, { text: ' Hello! ' })
  directMessageStore.sendDraft(id)
  await until(() => directMessageStore.getContext(id)?.isPendingUserAccept === true)
  expect(directMessageStore.outgoing[0]?.failure).toBeUndefined()
  await directMessageStore.acceptPendingDM(id)
  await until(() => directMessageStore.getContext(id)?.newest.text === 'Hello!')
  expect(showAlert).not.toHaveBeenCalled()
})
