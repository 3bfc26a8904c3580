import type { ShareObject } from 'app/api/records/share-object'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import type { UploadProgress } from 'app/api/transport.types'
import type { TxKey } from 'app/i18n/translate'
import type { MediaStore } from 'app/models/media-store/media-store'
import type { PickedMedia } from 'app/platform/image-picker'
import type { WithInAppNotification } from '../in-app-notification'

/** Ids. */
export type PostTags = Record<'people' | 'games' | 'communities' | 'events', string[]>

export interface PostDraft {
  text: string
  text_entities: TextEntityRecord[]
  tags: PostTags
  /** 1 or 0. */
  commenting_disabled: number
  media?: PickedMedia | null
  shareObject?: ShareObject | null
  groupId?: string | null
  /** The community that posts, in place of the user. */
  communityId?: string | null
  /** The key of the page that it is written on. */
  page?: string
  /** That it is sent with, however often. */
  key?: string
  /** It had no answer before: the server may have it, with other words. */
  isRepeated?: boolean
}

/** Was uploaded, but its tags failed: the next attempt must not post it again. */
export interface UntaggedPost {
  id: string
  draft: PostDraft
}

interface Failure {
  kind: string
  code?: string
}

interface Reporter extends WithInAppNotification {
  mediaStore: MediaStore
  onSuccess: () => void
  onError: (result: Failure) => void
}

interface PostReporter extends Reporter {
  untagged?: UntaggedPost
  onUploaded: (post: UntaggedPost) => void
}

/** Publishes a new post. Exactly one of `onSuccess` and `onError` is called. */
export async function postMedia(draft: PostDraft, { untagged, onUploaded, ...reporter }: PostReporter) {
  const uploaded = untagged ? await saveChanges(untagged, draft, reporter) : await upload(draft, reporter)
  if (typeof uploaded !== 'string') return fail(uploaded, reporter, Boolean(draft.media))
  onUploaded({ id: uploaded, draft })
  const tagged = await reporter.mediaStore.setupUserMediaTags(uploaded, toServerTags(draft.tags))
  if (tagged.kind !== 'ok') return fail(tagged, reporter, Boolean(draft.media))
  succeed(successTx(draft), reporter)
}

/** Saves the text, tags and comment setting of an existing post. */
export async function updateMedia(id: string, draft: PostDraft, reporter: Reporter) {
  reporter.showInAppNotification({ messageTx: 'createPostScreen.savingPost', icon: 'posting' })
  const saved = await reporter.mediaStore.updateUserMedia(id, toChanges(draft))
  if (saved.kind !== 'ok') return fail(saved, reporter)
  const tagged = await reporter.mediaStore.setupUserMediaTags(id, toServerTags(draft.tags))
  if (tagged.kind !== 'ok') return fail(tagged, reporter)
  succeed('createPostScreen.postSaved', reporter)
}

/** The new post's id, or why there is none. */
async function upload(draft: PostDraft, { mediaStore, showInAppNotification }: Reporter): Promise<string | Failure> {
  const { media, shareObject, text, text_entities, communityId, groupId } = draft
  let isUploading = true
  const showProgress = ({ loaded, total }: UploadProgress) => {
    if (!isUploading) return // the last report may come after the answer
    const progress = total ? Math.floor((loaded / total) * 100) : undefined
    showInAppNotification({ messageTx: 'createPostScreen.postingEllipsis', icon: 'posting', progress })
  }
  const post = {
    file: media && { uri: media.path, type: media.mime, width: media.width, height: media.height },
    shareObject,
    text,
    text_entities,
    community_id: communityId,
    group_id: groupId,
    commenting_disabled: Boolean(draft.commenting_disabled),
    is_public: true,
    onProgress: media ? showProgress : undefined,
    key: draft.key,
  }
  const result = await mediaStore.postMedia(post)
  isUploading = false
  if (result.kind !== 'ok') return result
  const { id } = result.mediaFileObject
  if (!id) return { kind: 'bad-data' }
  const corrected = draft.isRepeated ? await mediaStore.updateUserMedia(id, toChanges(draft)) : result
  return corrected.kind === 'ok' ? id : corrected
}

async function saveChanges({ id, draft }: UntaggedPost, now: PostDraft, { mediaStore }: Reporter) {
  const changes = toChanges(now)
  if (JSON.stringify(changes) === JSON.stringify(toChanges(draft))) return id
  const result = await mediaStore.updateUserMedia(id, changes)
  return result.kind === 'ok' ? id : result
}

const toChanges = ({ text, text_entities, commenting_disabled }: PostDraft) => ({
  text,
  text_entities,
  commenting_disabled: Boolean(commenting_disabled),
})

const toServerTags = ({ people, ...tags }: PostTags) => ({ users: people, ...tags })

const sharedTx: Record<string, TxKey | undefined> = {
  'match-details': 'createPostScreen.matchPosted',
  event: 'createPostScreen.eventPosted',
  'twitch-clip': 'createPostScreen.clipPosted',
  youtube: 'createPostScreen.videoPosted',
}

function successTx({ media, shareObject }: PostDraft): TxKey {
  if (media) return media.mime.includes('video') ? 'createPostScreen.videoPosted' : 'createPostScreen.photoPosted'
  return sharedTx[shareObject?.share_type ?? ''] ?? 'createPostScreen.contentPosted'
}

function succeed(messageTx: TxKey, { showInAppNotification, onSuccess }: Reporter) {
  showInAppNotification({ messageTx, icon: 'checkMark', autoHide: 4 })
  onSuccess()
}

/** The progress banner stays until another one replaces it. */
function fail(result: Failure, { showInAppNotification, onError }: Reporter, hasBanner = true) {
  if (hasBanner) showInAppNotification({ messageTx: 'alerts.somethingWentWrong', autoHide: 4 })
  onError(result)
}
