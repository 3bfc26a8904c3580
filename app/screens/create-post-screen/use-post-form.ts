import { isMedia } from 'app/models/media-store/share-object'
import type { UnsentPost } from 'app/models/media-store/unsent-post'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { useEffect } from 'react'
import { isRejected } from './use-unsent-post'

const kinds = ['people', 'games', 'communities', 'events'] as const

/** What the page shows of what is written on it, and takes from the pages for tags and comments. */
export function usePostForm(params: NonNullable<RouteParams['createPostScreen']>, written: UnsentPost) {
  const { communityStore, userStore } = useStores()
  const { post } = params
  const { communityId, shareObject } = written

  useEffect(() => {
    if (!post && communityId) void communityStore.fetchUserCommunities(userStore.id ?? '')
  }, [])
  useEffect(() => {
    for (const kind of kinds) {
      const chosen = params[kind]
      if (chosen) written.setTags({ [kind]: chosen })
    }
  }, [params.people, params.games, params.communities, params.events])
  useEffect(() => {
    if (params.commenting_disabled !== undefined) written.setCommentingDisabled(Number(params.commenting_disabled))
  }, [params.commenting_disabled])

  const persona = communityStore.communityById(communityId)
  const isPersonaKnown = Boolean(post || !communityId || persona) || communityStore.knowsUserCommunities
  return {
    persona,
    /** Not before the user's communities have loaded, as after a restart. */
    isPersonaKnown,
    /** Its community no longer lets them: nothing of it may go out under their own name unasked. */
    hasLostPersona: Boolean(!post && communityId && !persona && isPersonaKnown),
    hasMedia: post ? Boolean(post.media_url) : Boolean(written.media) || isMedia(shareObject),
    /** An event or a match. */
    card: shareObject && !isMedia(shareObject) ? shareObject : null,
    hasContent: Boolean(post?.media_url) || !written.isEmpty,
    rejectedCommunityTagIds: (post?.tags?.communities ?? []).filter(isRejected).map(({ id }) => id),
  }
}
