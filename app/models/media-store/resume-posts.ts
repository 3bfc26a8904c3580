import type { Result } from 'app/api/result'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { getRefusalTx, showFailure } from 'app/dialogs/show-failure'
import { flow } from 'mobx-state-tree'
import { callApi, type Flow, type Stale } from '../helpers/call-api'
import type { MediaRequests } from './media-store'
import type { sendingActions } from './send-post'
import type { UnsentPost } from './unsent-post'

type Outcome = Result | Stale

/** For posts whose page is closed. */
export const resumingActions = (self: MediaRequests & ReturnType<typeof sendingActions>) => {
  const tellUnsentPost = (post: UnsentPost, result: Outcome, again: () => unknown) => {
    const isWaiting = () => self.unsentPosts.includes(post) && !post.isOpen && post.state !== 'sending'
    if (!isWaiting()) return showFailure(result)
    showGeneralAlert({
      titleTx: post.id ? 'createPostScreen.incomplete' : 'createPostScreen.waits',
      messageTx: post.isMediaLost ? 'directMessageScreen.mediaLost' : getRefusalTx(result),
      buttons: post.isMediaLost
        ? undefined
        : [
            { tx: 'common.cancel', style: 'cancel' },
            { tx: 'common.tryAgain', onPress: () => isWaiting() && void again() },
          ],
    })
  }

  const sendQuietly = async (post: UnsentPost): Promise<void> => {
    const result = await self.sendPost(post)
    if (result.kind !== 'ok') tellUnsentPost(post, result, () => sendQuietly(post))
  }

  return {
    tellUnsentPost,
    /** Resumes posts that were being sent when the app closed, and sends tags that posts still lack. */
    resumePosts: flow(function* (): Flow<Outcome> {
      const getInterrupted = () => self.unsentPosts.filter(({ state }) => state === 'interrupted')
      if (!getInterrupted().length) return { kind: 'ok' }
      // Only a response shows whether the server supports idempotency keys.
      const answer = yield* callApi(self, (api) => api.getUser())
      if (answer.kind !== 'ok') return answer
      for (const post of getInterrupted()) {
        if (post.id || self.environment.api.knowsKeys) void sendQuietly(post)
        else {
          post.setState('written') // it might be posted twice
          tellUnsentPost(post, { kind: 'unknown' }, () => sendQuietly(post))
        }
      }
      return answer
    }),
  }
}
