import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest()

test('a chat that ended with a block leaves the inbox when that is loaded, not when an answer is missing', async () => {
  const { directMessageStore, reportStore } = app.stores
  await app.signIn('ana')
  const chat = 'chat-ana-ben'
  await until(() => directMessageStore.getContext(chat) !== null)

  await app.local.fail({ method: 'GET', path: `/dm-contexts/${chat}`, status: 500 })
  await directMessageStore.getDMContext(chat)
  expect(directMessageStore.getContext(chat)).not.toBeNull()

  await reportStore.blockUser('user-ben')
  await directMessageStore.getAllDMContexts()
  await until(() => directMessageStore.getContext(chat) === null)
  expect(await directMessageStore.createDMContext(['user-ben'])).toBeNull()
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

test('a message that arrives after its chat was left stands in the inbox', async () => {
  const { directMessageStore } = app.stores
  await app.signIn('ana')
  await until(() => directMessageStore.getContext('chat-ana-ben') !== null)
  directMessageStore.changeDraft('chat-ana-ben', { text: 'On my way' })
  directMessageStore.sendDraft('chat-ana-ben')
  await until(() => directMessageStore.orderedContexts()[0]?.newest.text === 'On my way')
})
