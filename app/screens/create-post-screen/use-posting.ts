import { useNavigation, useRoute } from '@react-navigation/native'
import { LONGEST } from 'app/api/records/limits'
import { isUnanswered } from 'app/api/result'
import type { UnsentPost } from 'app/models/media-store/unsent-posts'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/analytics'
import { hideKeyboard } from 'app/platform/hide-keyboard'
import { randomId } from 'app/platform/random-id'
import type { WithInAppNotification } from 'app/services/in-app-notification'
import {
  type PostDraft,
  postMedia,
  postSuccessNavigationFunc,
  showNewPost,
  updateMedia,
} from 'app/services/post-service'
import { showGeneralAlert } from 'app/utils/alerts'
import { getRefusalTx, tellFailure } from 'app/utils/tell-failure'
import { useLeaveGuard } from 'app/utils/use-leave-guard'
import { useEffect, useRef, useState } from 'react'
import { openBanner } from './posting-banner'

type Params = NonNullable<RouteParams['createPostScreen']>

/** But for their words. */
const isSame = (tried: PostDraft, now: PostDraft) =>
  tried.media?.path === now.media?.path &&
  tried.communityId === now.communityId &&
  JSON.stringify(tried.shareObject ?? null) === JSON.stringify(now.shareObject ?? null)

/**
 * Sends the page's post. It goes on when the page is closed; a failure is then told with a way to try again. Before it is
 * sent, closing the page asks first.
 */
export function usePosting(
  { post, entryPoint = 'home', communityId }: Params,
  isChanged: boolean,
  notifications: WithInAppNotification,
  begun?: UnsentPost,
) {
  const { mediaStore, navigationStore, userStore } = useStores()
  const navigation = useNavigation()
  const { key: routeKey } = useRoute()
  const page = begun?.draft.page ?? routeKey
  const [isBusy, setIsBusy] = useState(false)
  const [isGone, setIsGone] = useState(false)
  const [untagged, setUntagged] = useState(begun?.uploaded)
  /** Set at once: a second press may come before the next render. */
  const isSending = useRef(false)
  const lastTry = useRef<PostDraft | undefined>(begun?.draft)
  const allowLeaving = useLeaveGuard(isChanged && !isBusy && !isGone)
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
      if (!isSending.current) mediaStore.removeUnsentPost(page)
    }
  }, [])

  /** What is sent once more is the same post: on its own page also with corrected words, on a later one only with the same. */
  const withKey = (draft: PostDraft) => {
    const last = lastTry.current
    const isRepeated = !!last?.key && isSame(last, draft) && (last !== begun?.draft || last.text === draft.text)
    lastTry.current = { ...draft, page, key: isRepeated ? last.key : randomId(), isRepeated }
    return { ...lastTry.current, page }
  }

  const send = async (draft: UnsentPost['draft'], known = untagged): Promise<void> => {
    let uploaded = known
    const getUnsent = (): UnsentPost => ({ draft, editedId: post?.id, uploaded })
    const banner = openBanner(userStore, notifications)
    const setSending = (isOn: boolean) => {
      isSending.current = isOn
      setIsBusy(isOn)
    }
    const reporter = {
      showInAppNotification: banner.showInAppNotification,
      mediaStore,
      onSuccess() {
        banner.end()
        mediaStore.removeUnsentPost(page)
        setSending(false)
        trackPost(draft, communityId)
        if (isOpen.current) hideKeyboard()
        allowLeaving()
        postSuccessNavigationFunc({
          isEditing: Boolean(post),
          navigation,
          routeKey,
          entryPoint,
          openedIn: communityId,
          postedBy: draft.communityId,
          navigationStore,
        })
      },
      async onError(result: { kind: string }) {
        banner.end()
        setSending(false)
        // The server may have it all the same.
        if (!post && (uploaded || isUnanswered(result)))
          showNewPost({ postedBy: draft.communityId, entryPoint, navigationStore })
        if (isOpen.current && post && result.kind === 'not-found') return setIsGone(true)
        const isDeleted = post && result.kind === 'not-found'
        if (isDeleted) mediaStore.removeUnsentPost(page)
        if (isOpen.current || isDeleted || result.kind === 'stale') return tellFailure(result)
        const unsent = getUnsent()
        mediaStore.keepUnsentPost(unsent)
        if (isUnanswered(result)) {
          const settled = await mediaStore.settleUnsentPosts()
          if (settled.includes(unsent))
            return banner.showInAppNotification({
              messageTx: 'createPostScreen.contentPosted',
              icon: 'checkMark',
              autoHide: 4,
            })
          if (!mediaStore.unsentPosts.includes(unsent)) return // the next page has it already, or the user has signed out
        }
        showGeneralAlert({
          titleTx: uploaded ? 'createPostScreen.incomplete' : 'createPostScreen.waits',
          messageTx: getRefusalTx(result),
          buttons: [
            { tx: 'common.cancel', style: 'cancel' },
            {
              tx: 'common.tryAgain',
              onPress: () => mediaStore.removeUnsentPost(page) && void send({ ...draft, isRepeated: true }, uploaded),
            },
          ],
        })
      },
    }
    setSending(true)
    mediaStore.holdUnsentPost(getUnsent())
    if (post) return updateMedia(post.id, draft, reporter)
    return postMedia(draft, {
      ...reporter,
      untagged: known,
      onUploaded(result) {
        uploaded = result
        mediaStore.holdUnsentPost(getUnsent())
        setUntagged(result)
      },
    })
  }

  return {
    isBusy,
    /** The edited post was deleted meanwhile. */
    isGone,
    /** Its media and its author can't be changed any more. */
    isUploaded: Boolean(untagged),
    submit(draft: PostDraft) {
      if (isSending.current || (!post && !draft.text && !draft.media && !draft.shareObject)) return
      if (draft.text.length <= LONGEST.post) return void send(withKey(draft))
      showGeneralAlert({
        titleTx: 'createPostScreen.characterExceededTitle',
        messageTx: 'createPostScreen.characterExceededMessage',
      })
    },
  }
}

function trackPost({ media, shareObject, tags }: PostDraft, communityId?: string) {
  const list = (ids: string[]) => ids.join() || null
  const mediaType = media ? (media.duration ? 'video' : 'image') : 'text'
  trackHeapEvent({
    name: 'user-media-created',
    payload: {
      poster: communityId ? 'community' : 'user',
      media_type: shareObject?.share_type ?? mediaType,
      tagged_users: list(tags.people),
      tagged_communities: list(tags.communities),
      tagged_games: list(tags.games),
      tagged_events: list(tags.events),
    },
  })
}
