import type { Result } from 'app/api/result'
import type { UploadProgress } from 'app/api/transport.types'
import type { TxKey } from 'app/i18n/translate'
import type { Stale } from 'app/models/helpers/call-api'
import type { MediaStore } from 'app/models/media-store/media-store'
import type { UnsentPost } from 'app/models/media-store/unsent-post'
import type { WithInAppNotification } from '../in-app-notification'

interface Reporter extends WithInAppNotification {
  mediaStore: MediaStore
  onSuccess: () => void
  onError: (result: Result | Stale) => void
}

/** Publishes a new post. Exactly one of `onSuccess` and `onError` is called. */
export async function postMedia(post: UnsentPost, reporter: Reporter) {
  const { mediaStore, showInAppNotification } = reporter
  const hasMedia = Boolean(post.media)
  let isUploading = true
  const showProgress = ({ loaded, total }: UploadProgress) => {
    if (!isUploading) return // the last progress event may come after the response
    const progress = total ? Math.floor((loaded / total) * 100) : undefined
    showInAppNotification({ messageTx: 'createPostScreen.postingEllipsis', icon: 'posting', progress })
  }
  const result = await mediaStore.sendPost(post, hasMedia ? showProgress : undefined)
  isUploading = false
  tell(result, successTx(post), reporter, hasMedia)
}

/** Saves the text, tags and comment setting of an existing post. */
export async function updateMedia(post: UnsentPost, reporter: Reporter) {
  reporter.showInAppNotification({ messageTx: 'createPostScreen.savingPost', icon: 'posting' })
  tell(await reporter.mediaStore.sendPost(post), 'createPostScreen.postSaved', reporter)
}

const sharedTx: Record<string, TxKey | undefined> = {
  'match-details': 'createPostScreen.matchPosted',
  event: 'createPostScreen.eventPosted',
  'twitch-clip': 'createPostScreen.clipPosted',
  youtube: 'createPostScreen.videoPosted',
}

function successTx({ media, shareObject }: UnsentPost): TxKey {
  if (media) return media.mime.includes('video') ? 'createPostScreen.videoPosted' : 'createPostScreen.photoPosted'
  return sharedTx[shareObject?.share_type ?? ''] ?? 'createPostScreen.contentPosted'
}

/** The progress banner stays until another one replaces it. */
function tell(
  result: Result | Stale,
  successTx: TxKey,
  { showInAppNotification, onSuccess, onError }: Reporter,
  hasBanner = true,
) {
  if (result.kind === 'ok') {
    showInAppNotification({ messageTx: successTx, icon: 'checkMark', autoHide: 4 })
    return onSuccess()
  }
  if (hasBanner) showInAppNotification({ messageTx: 'alerts.somethingWentWrong', autoHide: 4 })
  onError(result)
}
