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
