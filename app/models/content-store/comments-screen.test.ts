import { showGeneralAlert } from 'app/dialogs/alerts'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { until } from 'app/utils/testing/until'
import { reaction } from 'mobx'
import { applySnapshot } from 'mobx-state-tree'
import type { UserMedia } from '../records/user-media'
import { storesForEachTest } from '../testing/start-stores'

jest.mock('app/dialogs/alerts')

const POST = 'post-1'
/** The replies to its first comment. */
const REPLIES = ['Delete it.', 'Frame it.']

const app = storesForEachTest('ana')

async function openComments(scrollToComment = {}) {
  const screen = app.stores.navigationStore.getOrCreateCommentsScreen('key', 'user-media', POST)
  screen.setScrollToComment(scrollToComment)
  await until(() => screen.comments.length > 0 && Boolean(screen.commentsObject))
  const rows = () => screen.commentListData.map(({ comment }) => comment)
  const find = (words: string) => {
    const found = screen.comments.find(({ comment }) => comment === words)
    if (!found) throw new Error(`No comment says ${words}`)
    return found
  }
  return { screen, rows, find }
}

test('replies follow their comment, and are hidden until the page scrolls to one of them', async () => {
  const { screen, rows, find } = await openComments()
  const [first] = screen.comments
  expect(screen.getChildComments(first?.id ?? '').map(({ comment }) => comment)).toEqual(REPLIES)
  expect(rows()).not.toContain('Frame it.')
  screen.setScrollToComment({ commentId: find('Frame it.').id })
  expect(rows().slice(1, 3)).toEqual(REPLIES)

  const { id } = find('Delete it.')
  app.stores.navigationStore.removeCommentsScreen('key')
  const reopened = await openComments({ commentId: id })
  expect(reopened.rows().slice(1, 3)).toEqual(REPLIES)
})

test('a late response doesn’t remove a new comment', async () => {
  const { screen, find } = await openComments()
  const { api } = app.stores.environment
  const before = await api.fetchComments('user-media', POST)
  let answer: (result: typeof before) => void = () => {}
  jest.spyOn(api, 'fetchComments').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  const older = screen.fetchComments()
  await screen.postComment('user-media', POST, 'New here', [])
  await screen.fetchComments()
  const { id } = find('New here')
  expect(screen.scrollToComment).toMatchObject({ commentId: id, shouldHighlight: true })
  answer(before)
  await older
  expect(find('New here').id).toBe(id)
  await until(() => screen.commentsObject?.engagementData?.commentCount === 11)
})

test('comments that others wrote meanwhile show on return, without a loader in between', async () => {
  const { screen, find } = await openComments()
  const ben = await app.signInElsewhere('ben')
  await ben.navigationStore
    .getOrCreateCommentsScreen('key', 'user-media', POST)
    .postComment('user-media', POST, 'Hi!', [])
  const states: unknown[] = []
  const stop = reaction(
    () => screen.state,
    (state) => void states.push(state),
  )
  reportReconnect()
  await until(() => screen.comments.some(({ comment }) => comment === 'Hi!'))
  stop()
  expect(find('Hi!').commentor.name).toBe('ben')
  expect(states).toEqual([])
})

test('an open thread shows no error if its update fails', async () => {
  const { screen } = await openComments()
  await app.local.fail({ method: 'GET', path: `/comments/user-media/${POST}`, status: 500 })
  expect(await screen.fetchComments()).toMatchObject({ kind: 'server' })
  expect(screen.state).toBe('done')
})

test('replying and editing end each other, and failed edits and deletions return their error', async () => {
  const { screen, find } = await openComments()
  const own = find('I leave you alone for one evening and this happens.')
  screen.setEditingCommentId(own.id)
  screen.setReplyingCommentId('other')
  expect(screen.editingCommentId).toBe('')
  screen.setEditingCommentId(own.id)
  expect(screen.replyingCommentId).toBe('')

  await app.local.fail({ method: 'PATCH', path: '/comments/*', status: 500, times: 2 })
  expect((await screen.editComment(own.id, 'Changed', [])).kind).toBe('server')
  expect(screen.scrollToComment.commentId).toBeUndefined()
  await app.local.fail({ method: 'PATCH', path: '/comments/*', status: 0, afterwards: true, times: 2 })
  screen.comment.setText('Mended')
  expect((await screen.editComment(own.id, 'Mended', [])).kind).toBe('ok')

  // It has replies, so it keeps its place.
  expect((await screen.deleteComment(own.id)).kind).toBe('ok')
  expect(screen.comments.find(({ id }) => id === own.id)).toMatchObject({ archived: 1, comment: '' })
  const stranger = find('That sky, though.')
  expect((await screen.deleteComment(stranger.id)).kind).toBe('forbidden')
  expect(find('That sky, though.')).toBe(stranger)
})

test('a thread that could not be loaded is tried again', async () => {
  await app.local.fail({ method: 'GET', path: '/comments/*', status: 500 })
  await app.local.fail({ method: 'GET', path: '/user-media/*', status: 500 })
  const { screen } = await openComments()
  expect(screen.state).toBe('done')
})

test.each([
  ['event', 'event-late-rounds', 'Last Orders: Late Rounds'],
  ['user-activity', 'activity-ben-1', 'New friend'],
] as const)('%s: the object shows above its comments, and counts a new one', async (type, id, title) => {
  const screen = app.stores.navigationStore.getOrCreateCommentsScreen('key', type, id)
  await until(() => Boolean(screen.commentsObject))
  const { commentsObjectActivity: activity, commentsObjectEvent: event } = screen
  expect(activity?.json.activityText ?? event?.name).toBe(title)
  expect((await screen.postComment(type, id, 'Nice', [])).kind).toBe('ok')
  await until(() => screen.commentsObject?.engagementData?.commentCount === 1)
})

test.each(['event', 'user-activity'] as const)('%s: a missing object is marked as gone', async (type) => {
  const screen = app.stores.navigationStore.getOrCreateCommentsScreen('key', type, 'gone')
  await until(() => screen.isObjectGone)
  expect(screen.commentsObject).toBeUndefined()
})

test('a post from the feed shows at once above its comments, and leaves both once it is gone', async () => {
  const { contentStore, navigationStore } = app.stores
  await contentStore.fetchHomeFeed()
  await app.local.fail({ method: 'GET', path: `/user-media/${POST}`, status: 404 })
  const screen = navigationStore.getOrCreateCommentsScreen('key', 'user-media', POST)
  expect(screen.commentsObject?.id).toBe(POST)
  expect(contentStore.homeFeed.content.map(({ id }) => id)).toContain(POST)
  expect(screen.isObjectGone).toBe(false)
  await until(() => screen.isObjectGone)
  expect(contentStore.homeFeed.content.map(({ id }) => id)).not.toContain(POST)
})

test.each([
  ['on the post', false],
  ['as a reply', true],
])(
  'a comment whose response is lost is posted once, %s, even if it is corrected; an equal one can follow',
  async (_, isAnswer) => {
    const { screen } = await openComments()
    const parent = screen.comments[0]?.id ?? ''
    const write = async (text: string) => {
      screen.comment.setText(text)
      const { kind } = await (isAnswer
        ? screen.postComment('user-comment', parent, text, [])
        : screen.postComment('user-media', POST, text, []))
      return kind
    }
    const lost = { method: 'POST', path: '/comments/*', status: 0, afterwards: true, times: 2 }
    const posted = async () => {
      await screen.fetchComments()
      return screen.comments.map(({ comment }) => comment).filter((comment) => /^G+$/.test(comment))
    }
    await app.local.fail(lost)
    await app.local.fail({ method: 'GET', path: '/comments/*', status: 500 }) // otherwise the thread would show it
    expect(await write('G')).toBe('cannot-connect')
    await app.local.fail({ method: 'PATCH', path: '/comments/*', status: 500, times: 2 })
    expect([await write('GG'), await write('GG')]).toEqual(['server', 'ok'])
    expect(await posted()).toEqual(['GG'])

    await app.local.fail(lost)
    expect(await write('GGG')).toBe('ok') // the thread shows it
    screen.comment.setText('') // another one begins
    expect([await write('GG'), await write('GG')]).toEqual(['ok', 'ok'])
    expect((await posted()).sort()).toEqual(['GG', 'GG', 'GG', 'GGG'])
  },
)

test.each([
  ['is restored when the page reopens', false],
  ['isn’t restored if it had reached the server', true],
])('a comment that fails after its page was closed %s', async (_, afterwards) => {
  const { screen } = await openComments()
  const parent = screen.comments[0]?.id ?? ''
  await app.local.fail({ method: 'POST', path: '/comments/*', status: 500, afterwards, delayMs: 200, times: 2 })
  screen.setReplyingCommentId(parent)
  const writing = screen.postComment('user-comment', parent, 'GG', [])
  app.stores.navigationStore.removeCommentsScreen('key')
  expect((await writing).kind).toBe('server')

  const reopened = (await openComments()).screen
  await until(() => reopened.comment.text === (afterwards ? '' : 'GG'))
  expect(reopened.replyingComment?.id).toBe(afterwards ? undefined : parent)
  if (!afterwards) expect((await reopened.postComment('user-comment', parent, 'GG', [])).kind).toBe('ok')
  await reopened.fetchComments()
  expect(reopened.comments.filter(({ comment }) => comment === 'GG')).toHaveLength(1)
})

test('comments added or deleted after their page was closed update the count in the feed', async () => {
  const { contentStore, navigationStore } = app.stores
  await contentStore.fetchHomeFeed()
  const post = contentStore.homeFeed.content.find(({ id }) => id === POST) as UserMedia
  const { screen } = await openComments()
  const before = post.engagementData?.commentCount ?? 0
  await app.local.fail({ method: 'POST', path: '/comments/*', delayMs: 200 })
  const writing = screen.postComment('user-media', POST, 'GG', [])
  navigationStore.removeCommentsScreen('key')
  await writing
  await until(() => post.engagementData?.commentCount === before + 1)

  const { screen: reopened } = await openComments()
  const own = reopened.comments.find(({ comment }) => comment === 'GG')
  const deleting = reopened.deleteComment(own?.id ?? '')
  navigationStore.removeCommentsScreen('key')
  await deleting
  await until(() => post.engagementData?.commentCount === before)
})

test('a different text on a reopened page is a new comment, not a correction', async () => {
  const { screen } = await openComments()
  await app.local.fail({ method: 'POST', path: '/comments/*', status: 0, afterwards: true, times: 2 })
  const writing = screen.postComment('user-media', POST, 'See you at eight', [])
  app.stores.navigationStore.removeCommentsScreen('key')
  await writing
  const reopened = app.stores.navigationStore.getOrCreateCommentsScreen('key', 'user-media', POST)
  // Before the thread has loaded.
  reopened.comment.setText('Who is in?')
  expect((await reopened.postComment('user-media', POST, 'Who is in?', [])).kind).toBe('ok')
  await reopened.fetchComments()
  const comments = reopened.comments.map(({ comment }) => comment)
  expect(comments).toEqual(expect.arrayContaining(['See you at eight', 'Who is in?']))
})

test.each([
  ['fails returns to the page that was reopened in the meantime', 500, 'GG'],
  ['belongs to a deleted object isn’t kept', 404, ''],
])('a late comment that %s', async (_, status, kept) => {
  const { screen } = await openComments()
  await app.local.fail({ method: 'POST', path: '/comments/*', status, delayMs: 500, times: 2 })
  const writing = screen.postComment('user-media', POST, 'GG', [])
  app.stores.navigationStore.removeCommentsScreen('key')
  const reopened = (await openComments()).screen
  expect(reopened.comment.text).toBe('')
  await writing
  expect(reopened.comment.text).toBe(kept)
  app.stores.navigationStore.removeCommentsScreen('key')
  expect(app.stores.contentStore.hasUnsentComments).toBe(Boolean(kept))
})

/** Restarts the app with its saved state. */
async function restart() {
  const saved = JSON.parse(JSON.stringify(app.stores.contentStore.snapshotForStorage))
  const { contentStore, navigationStore, userStore } = await app.signInElsewhere('ana')
  applySnapshot(contentStore, saved)
  await userStore.getUser()
  const screen = navigationStore.getOrCreateCommentsScreen('key', 'user-media', POST)
  const written = () => screen.drafts.map(({ text }) => text)
  return { screen, written }
}

test.each([
  ['are sent at the next start, once', true],
  ['are restored as drafts if the server doesn’t support idempotency keys', false],
])(
  'a comment and an edit that were still pending when the app closed %s; an unfinished draft is restored',
  async (_, isOn) => {
    await app.local.idempotency(isOn)
    const { screen, find } = await openComments()
    const { id } = find('I leave you alone for one evening and this happens.')
    await app.local.fail({ method: 'POST', path: '/comments/*', delayMs: 1000 })
    await app.local.fail({ method: 'PATCH', path: '/comments/*', status: 0, delayMs: 1000 })
    screen.comment.setText('Sent')
    const posting = screen.postComment('user-media', POST, 'Sent', [])
    screen.setEditingCommentId(id)
    screen.comment.setText('Changed')
    const saving = screen.editComment(id, 'Changed', [])
    screen.comment.setText('Changed my mi')
    const restarted = await restart()
    await Promise.all([posting, saving])

    await restarted.screen.fetchComments()
    const comments = restarted.screen.comments.map(({ comment }) => comment)
    expect(comments.filter((comment) => comment === 'Sent')).toHaveLength(1)
    expect(comments.includes('Changed')).toBe(isOn)
    expect(restarted.written()).toEqual(isOn ? ['Changed my mi'] : ['Changed my mi', 'Sent', 'Changed'])
  },
)

test('a refused comment with a copied phone number keeps the reason of the refusal', async () => {
  const { screen } = await openComments()
  await app.local.fail({ method: 'POST', path: '/comments/*', status: 429 })
  const result = await screen.postComment('user-media', POST, 'Call \u202a555 0100\u202c', [])
  expect(result.kind).toBe('rejected')
})

test('a sign-out while an interrupted comment is being sent shows no alert', async () => {
  const { contentStore, userStore } = app.stores
  await app.local.fail({ method: 'POST', path: '/comments/*', delayMs: 300 })
  const { screen } = await openComments()
  void screen.postComment('user-media', POST, 'Sent', [])
  applySnapshot(contentStore, JSON.parse(JSON.stringify(contentStore.snapshotForStorage)))
  jest.mocked(showGeneralAlert).mockClear()
  const sending = contentStore.afterUserSet()
  await userStore.signOut()
  await sending
  expect(showGeneralAlert).not.toHaveBeenCalled()
})

test('a draft comes back after a reply or an edit, and when the page reopens', async () => {
  const { screen, find } = await openComments()
  const { id, comment } = find('I leave you alone for one evening and this happens.')
  screen.comment.setText('A long com')
  screen.setReplyingCommentId(id)
  expect(screen.comment.text).toBe('')
  screen.comment.setText('An ans')
  screen.setEditingCommentId(id)
  screen.comment.give(comment)
  screen.endDraft(screen.comment)
  expect([screen.comment.text, screen.replyingComment?.id]).toEqual(['An ans', id])

  screen.setEditingCommentId(id)
  screen.comment.give(comment) // unchanged: nothing to keep
  app.stores.navigationStore.removeCommentsScreen('key')
  const reopened = (await openComments()).screen
  expect([reopened.comment.text, reopened.replyingComment?.id]).toEqual(['An ans', id])
  reopened.endDraft(reopened.comment)
  expect(reopened.comment).toMatchObject({ text: 'A long com', replyingCommentId: '' })

  await app.stores.userStore.signOut()
  app.stores.navigationStore.removeCommentsScreen('key')
  expect(app.stores.contentStore.unsentComments.size).toBe(0)
})

test('an edit that fails after its page was closed is restored on reopening', async () => {
  const { screen, find } = await openComments()
  const { id } = find('I leave you alone for one evening and this happens.')
  await app.local.fail({ method: 'PATCH', path: '/comments/*', status: 500, times: 2, delayMs: 200 })
  screen.setEditingCommentId(id)
  screen.comment.setText('Changed')
  const saving = screen.editComment(id, 'Changed', [])
  app.stores.navigationStore.removeCommentsScreen('key')
  expect((await saving).kind).toBe('server')
  const reopened = (await openComments()).screen
  expect([reopened.comment.text, reopened.editingComment?.id]).toEqual(['Changed', id])
})
