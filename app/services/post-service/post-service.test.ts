import type { UploadProgress } from 'app/api/transport.types'
import type { MediaStore } from 'app/models/media-store/media-store'
import { type PostDraft, postMedia, type UntaggedPost } from './post-service'

const draft: PostDraft = {
  text: 'GG',
  text_entities: [],
  tags: { people: ['user-ben'], games: [], communities: [], events: [] },
  commenting_disabled: 0,
  media: { path: 'photo.jpg', mime: 'image/jpeg', width: 4, height: 3, size: 9 },
}

function start() {
  let report: ((progress: UploadProgress) => void) | undefined
  const mediaStore = {
    postMedia: jest.fn(async ({ onProgress }) => {
      report = onProgress
      onProgress?.({ loaded: 512, total: 1024 })
      return { kind: 'ok', mediaFileObject: { id: 'post' } }
    }),
    updateUserMedia: jest.fn(async () => ({ kind: 'ok' })),
    setupUserMediaTags: jest.fn(async () => ({ kind: 'ok' })),
  }
  const banners: unknown[] = []
  const onSuccess = jest.fn()
  const onError = jest.fn()
  let untagged: UntaggedPost | undefined
  return {
    mediaStore,
    banners,
    onSuccess,
    onError,
    reportLate: () => report?.({ loaded: 1024, total: 1024 }),
    post: (changes: Partial<PostDraft> = {}) =>
      postMedia(
        { ...draft, ...changes },
        {
          mediaStore: mediaStore as unknown as MediaStore,
          showInAppNotification: ({ messageTx, progress, autoHide }) => banners.push([messageTx, progress ?? autoHide]),
          onSuccess,
          onError,
          untagged,
          onUploaded: (uploaded) => {
            untagged = uploaded
          },
        },
      ),
  }
}

test('the last banner hides itself, whatever progress is reported after the answer', async () => {
  const page = start()
  await page.post()
  page.reportLate()
  expect(page.banners).toEqual([
    ['createPostScreen.postingEllipsis', 50],
    ['createPostScreen.photoPosted', 4],
  ])
  expect(page.onSuccess).toHaveBeenCalledTimes(1)
})

test('after a failed upload no "Posting..." stays', async () => {
  const page = start()
  page.mediaStore.postMedia.mockResolvedValueOnce({ kind: 'server' } as never)
  await page.post()
  expect(page.banners).toEqual([['alerts.somethingWentWrong', 4]])
  expect(page.onError).toHaveBeenCalledTimes(1)
  expect(page.mediaStore.setupUserMediaTags).not.toHaveBeenCalled()
})

test('a post whose tags failed is not uploaded again; a changed text is saved', async () => {
  const page = start()
  const { mediaStore } = page
  mediaStore.setupUserMediaTags.mockResolvedValueOnce({ kind: 'timeout' }).mockResolvedValueOnce({ kind: 'timeout' })
  await page.post()
  await page.post()
  expect(mediaStore.updateUserMedia).not.toHaveBeenCalled()
  await page.post({ text: 'Well played' })

  expect(mediaStore.postMedia).toHaveBeenCalledTimes(1)
  expect(mediaStore.updateUserMedia.mock.calls).toEqual([
    ['post', { text: 'Well played', text_entities: [], commenting_disabled: false }],
  ])
  expect(mediaStore.setupUserMediaTags).toHaveBeenCalledTimes(3)
  expect([page.onError.mock.calls.length, page.onSuccess.mock.calls.length]).toEqual([2, 1])
})
