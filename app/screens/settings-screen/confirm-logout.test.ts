import { UnsentPostModel } from 'app/models/media-store/unsent-post'
import { storesForEachTest } from 'app/models/testing/start-stores'
import { showAlert } from 'app/platform/overlays/dialogs'
import { confirmLogout } from './confirm-logout'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))

const app = storesForEachTest('ana')

test('signing out warns if unsent text would be lost', () => {
  const { contentStore, directMessageStore, mediaStore } = app.stores
  const isWarned = () => {
    confirmLogout(app.stores)
    return jest.mocked(showAlert).mock.lastCall?.[1]?.includes('lost')
  }
  expect(isWarned()).toBe(false)
  const ofOtherTab = (unsentPosts: object[]) =>
    localStorage.setItem(
      'written.other',
      JSON.stringify({ owner: 'user-ana', written: { mediaStore: { unsentPosts } } }),
    )
  ofOtherTab([{ place: '', text: 'half a th' }])
  expect(isWarned()).toBe(true)
  ofOtherTab([])
  expect(isWarned()).toBe(false)
  directMessageStore.changeDraft('chat-ana-ben', { text: 'half a th' })
  expect(isWarned()).toBe(true)
  directMessageStore.clearUnsent()
  contentStore.keepUnsentComments('post', [{ text: 'half a th' }])
  expect(isWarned()).toBe(true)
  contentStore.takeUnsentComments('post')
  const post = UnsentPostModel.create({ place: '' })
  mediaStore.openPost(post)
  expect(isWarned()).toBe(false)
  post.setText('half a th')
  expect(isWarned()).toBe(true)
})
