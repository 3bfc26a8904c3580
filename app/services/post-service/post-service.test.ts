import type { UploadProgress } from 'app/api/transport.types'
import type { MediaStore } from 'app/models/media-store/media-store'
import { UnsentPostModel } from 'app/models/media-store/unsent-post'
import { postMedia } from './post-service'

async function post(result: { kind: string }) {
  const written = UnsentPostModel.create({ place: '', text: 'GG' })
  written.attach({ media: { path: 'photo.jpg', mime: 'image/jpeg', width: 4, height: 3, size: 9 } })
  let report = (_: UploadProgress) => {}
  const mediaStore = {
    async sendPost(_: unknown, onProgress: typeof report) {
      report = onProgress
      report({ loaded: 512, total: 1024 })
      return result
    },
  }
  const told: unknown[] = []
  await postMedia(written, {
    mediaStore: mediaStore as unknown as MediaStore,
    showInAppNotification: ({ messageTx, progress, autoHide }) => told.push([messageTx, progress ?? autoHide]),
    onSuccess: () => told.push('success'),
    onError: ({ kind }) => told.push(kind),
  })
  report({ loaded: 1024, total: 1024 })
  return told
}

test.each([
  ['success', 'ok', 'createPostScreen.photoPosted', 'success'],
  ['failure', 'server', 'alerts.somethingWentWrong', 'server'],
])('progress reported after a %s doesn’t bring back "Posting..."', async (...given) => {
  const [, kind, banner, outcome] = given
  expect(await post({ kind })).toEqual([['createPostScreen.postingEllipsis', 50], [banner, 4], outcome])
})
