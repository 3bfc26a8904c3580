import type { NewPost } from 'app/api/new-post'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isUnanswered, type Result } from 'app/api/result'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { withoutDirectionMarks } from 'app/utils/text'
import { flow, getSnapshot, toGenerator } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/call-api'
import type { MediaRequests } from './media-store'
import type { UnsentPost } from './unsent-post'

type Outcome = Result | Stale
type OnProgress = NewPost['onProgress']

const wordsOf = ({ text, entities, commenting_disabled }: UnsentPost) => ({
  text: text ?? '',
  text_entities: getSnapshot<TextEntityRecord[]>(entities),
  commenting_disabled: Boolean(commenting_disabled),
})

/** The post's text and settings as the server stores them, for comparison. */
const asStored = ({ text, commenting_disabled }: { text: string | null; commenting_disabled?: number }) =>
  JSON.stringify([withoutDirectionMarks(text ?? ''), Boolean(commenting_disabled)])

const toNewPost = (post: UnsentPost, onProgress: OnProgress): NewPost => {
  const { key, media, shareObject, communityId: community_id, groupId: group_id } = post
  const place = { key, community_id, group_id }
  // The file was lost when the app closed, but may have reached the server: it refuses this empty post unless it knows
  // the key.
  if (post.isMediaLost) return place
  const file = media && { uri: media.path, type: media.mime, width: media.width, height: media.height }
  return { ...place, ...wordsOf(post), file, shareObject, is_public: true, onProgress }
}

/** Sends a post in several steps. All can be repeated after a failure: with the same key, each takes effect once. */
export const sendingActions = (self: MediaRequests) => {
  const send = flow(function* (post: UnsentPost, onProgress: OnProgress): Flow<Outcome> {
    if (!post.id) {
      const result = yield* toGenerator(self.postMedia(toNewPost(post, onProgress)))
      if (result.kind !== 'ok') return result
      const { id } = result.mediaFileObject
      if (!id) return { kind: 'bad-data' }
      // For a known key, the server repeats its first response: the text may have changed since.
      post.setStored(id, asStored(result.mediaFileObject))
    }
    const id = post.id ?? ''
    const words = asStored(post)
    if (post.storedWords !== words) {
      post.setStored(id) // without a response, the stored text is unknown
      const result = yield* toGenerator(self.updateUserMedia(id, wordsOf(post), post.key))
      if (result.kind !== 'ok') return result
      post.setStored(id, words)
    }
    const { people: users, ...tags } = post.tags
    return yield* toGenerator(self.setupUserMediaTags(id, { users, ...tags }, post.key))
  })

  /** Marks pages that list the post for a reload: they may be open in other tabs. */
  const showNewPost = ({ communityId, groupId }: UnsentPost) => {
    const { navigationStore } = self.rootStore
    if (communityId) navigationStore.setCommunityScreenNeedsRefresh(true)
    else navigationStore.setUserProfileNeedsRefresh(true)
    if (groupId) navigationStore.setGroupScreenNeedsRefresh(true)
  }

  const deliver = flow(function* (post: UnsentPost, onProgress: OnProgress): Flow<Outcome> {
    post.setState('sending')
    const result = yield* toGenerator(send(post, onProgress))
    const { id, isEdit, isOpen } = post
    const hasAnswer = !isUnanswered(result)
    if (!isEdit && (id || !hasAnswer)) showNewPost(post) // without a response, the server may have the post anyway
    // The post is already public, so its tags are sent without the user's help.
    post.setState(!isEdit && id && !isOpen && !hasAnswer ? 'interrupted' : 'written')
    const isGone = id && result.kind === 'not-found'
    if (isGone && isOpen && !isEdit) post.renew()
    else if (isGone || ['ok', 'stale'].includes(result.kind)) self.forgetPost(post)
    return result
  })

  return {
    sendPost(post: UnsentPost, onProgress?: OnProgress) {
      const work = deliver(post, onProgress)
      void work.finally(beforeSignOut(() => work))
      return work
    },
  }
}
