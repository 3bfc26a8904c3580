import type { ShareObject } from 'app/api/records/share-object'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isMedia, shareObjectFromPost } from 'app/models/media-store/share-object'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import type { PickedMedia } from 'app/platform/image-picker'
import type { PostDraft, PostTags } from 'app/services/post-service'
import { getSnapshot } from 'mobx-state-tree'
import { useEffect, useState } from 'react'
import { useDraftText } from './use-draft-text'

type Params = NonNullable<RouteParams['createPostScreen']>

const kinds = ['people', 'games', 'communities', 'events'] as const

const isRejected = ({ approvalSate }: { approvalSate?: string }) => approvalSate === 'rejected'

/** The tags of the edited post, without the communities that don't want it. */
function getTags({ tags }: Partial<NonNullable<Params['post']>> = {}): PostTags {
  const ids = (list: { id: string }[] = []) => list.map(({ id }) => id)
  return {
    people: ids(tags?.users),
    games: ids(tags?.games),
    communities: ids(tags?.communities?.filter((tag) => !isRejected(tag))),
    events: ids(tags?.events),
  }
}

/** Everything that is entered on the page. The text is in the store: its field edits it in place. */
export function usePostForm(params: Params, begun?: PostDraft) {
  const { communityStore, userStore } = useStores()
  const { post, communityId, groupId } = params
  const text = useDraftText({
    text: begun?.text ?? post?.text ?? '',
    entities: begun?.text_entities ?? post?.text_entities ?? [],
  })
  const [tags, setTags] = useState(() => begun?.tags ?? getTags(post))
  const [isCommentingDisabled, setIsCommentingDisabled] = useState(
    begun?.commenting_disabled ?? post?.commenting_disabled ?? 0,
  )
  const [personaId, setPersonaId] = useState(begun ? begun.communityId : post ? post.community_id : communityId)
  const [attached, setAttached] = useState<{ media?: PickedMedia | null; shareObject?: ShareObject | null }>(() => ({
    media: begun?.media,
    shareObject: begun?.shareObject,
  }))

  useEffect(() => {
    if (!post && personaId) void communityStore.fetchUserCommunities(userStore.id ?? '')
  }, [])

  useEffect(() => {
    if (params.shareObject) setAttached({ shareObject: params.shareObject })
  }, [params.shareObject])
  useEffect(() => {
    const shareObject = post && shareObjectFromPost(post)
    if (shareObject) setAttached({ shareObject })
  }, [post])

  // What the pages for tags and comments hand back.
  useEffect(() => {
    for (const kind of kinds) {
      const chosen = params[kind]
      if (chosen) setTags((before) => ({ ...before, [kind]: chosen }))
    }
  }, [params.people, params.games, params.communities, params.events])
  useEffect(() => {
    if (params.commenting_disabled !== undefined) setIsCommentingDisabled(Number(params.commenting_disabled))
  }, [params.commenting_disabled])

  const { media, shareObject } = attached
  const saved = { text: post?.text ?? '', tags: getTags(post), isCommentingDisabled: post?.commenting_disabled ?? 0 }
  const persona = communityStore.communityById(personaId)
  const isPersonaKnown = Boolean(post || !personaId || persona) || communityStore.knowsUserCommunities
  return {
    text,
    tags,
    isCommentingDisabled,
    persona,
    /** Not before the user's communities have loaded, as after a restart. */
    isPersonaKnown,
    setPersonaId,
    media,
    shareObject,
    setAttached,
    hasMedia: post ? Boolean(post.media_url) : Boolean(media) || isMedia(shareObject),
    /** An event or a match. */
    card: shareObject && !isMedia(shareObject) ? shareObject : null,
    /** Would be lost with the page. */
    isChanged:
      text.text?.trim() !== saved.text.trim() ||
      Boolean(media) ||
      Boolean(!post && shareObject && shareObject !== params.shareObject) ||
      kinds.some((kind) => tags[kind].join() !== saved.tags[kind].join()) ||
      isCommentingDisabled !== saved.isCommentingDisabled,
    hasContent: Boolean(post?.media_url || text.text || media || shareObject),
    rejectedCommunityTagIds: (post?.tags?.communities ?? []).filter(isRejected).map(({ id }) => id),
    /** A copy to send: the page may be edited or closed meanwhile. */
    getDraft: (): PostDraft => ({
      text: text.text ?? '',
      text_entities: getSnapshot<TextEntityRecord[]>(text.entities),
      tags,
      commenting_disabled: isCommentingDisabled,
      media,
      shareObject,
      groupId,
      communityId: isPersonaKnown ? persona?.id : personaId,
    }),
  }
}
