import { isMedia } from 'app/models/media-store/share-object'
import type { UnsentPost } from 'app/models/media-store/unsent-post'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { useEffect } from 'react'
import { isRejected } from './use-unsent-post'

const kinds = ['people', 'games', 'communities', 'events'] as const

/** Derives what the page shows from its post, and applies the choices made on the pages for tags and comments. */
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
    /** False while the community to post for hasn't loaded, e.g. after a restart. */
    isPersonaKnown,
    /** The user is no longer in the community they post for: never post under their own name unasked. */
    hasLostPersona: Boolean(!post && communityId && !persona && isPersonaKnown),
    hasMedia: post ? Boolean(post.media_url) : Boolean(written.media) || isMedia(shareObject),
    /** An event or a match. */
    card: shareObject && !isMedia(shareObject) ? shareObject : null,
    hasContent: Boolean(post?.media_url) || !written.isEmpty,
    rejectedCommunityTagIds: (post?.tags?.communities ?? []).filter(isRejected).map(({ id }) => id),
  }
}
