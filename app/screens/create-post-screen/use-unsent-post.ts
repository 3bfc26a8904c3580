import { useNavigation, useRoute } from '@react-navigation/native'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { shareObjectFromPost } from 'app/models/media-store/share-object'
import { UnsentPostModel } from 'app/models/media-store/unsent-post'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useEffect, useState } from 'react'

type Params = NonNullable<RouteParams['createPostScreen']>

export const isRejected = ({ approvalSate }: { approvalSate?: string }) => approvalSate === 'rejected'

const idsOf = (list: { id: string }[] = []) => list.map(({ id }) => id)

/** Leaves out communities that rejected the post. */
const getTags = ({ tags }: NonNullable<Params['post']>) => ({
  people: idsOf(tags?.users),
  games: idsOf(tags?.games),
  communities: idsOf(tags?.communities?.filter((tag) => !isRejected(tag))),
  events: idsOf(tags?.events),
})

const getPlace = ({ post, groupId, communityId }: Params) => post?.id ?? groupId ?? communityId ?? ''

const begin = ({ post, groupId, communityId, shareObject }: Params) =>
  UnsentPostModel.create({
    place: getPlace({ post, groupId, communityId }),
    groupId,
    ...(post
      ? {
          id: post.id,
          text: post.text ?? '',
          entities: (post.text_entities ?? []) as TextEntityRecord[],
          tags: getTags(post),
          commenting_disabled: post.commenting_disabled,
          communityId: post.community_id ?? undefined,
          shareObject: shareObjectFromPost(post),
        }
      : { communityId, shareObject }),
  })

/** The page's post. If one failed to send, or was unfinished when the app closed, it continues with that. */
export function useUnsentPost(params: Params) {
  const { mediaStore } = useStores()
  const [post] = useState(() => mediaStore.findWaitingPost(getPlace(params), params.shareObject) ?? begin(params))
  const navigation = useNavigation()
  const { key } = useRoute()
  const close = useStableCallback(() => {
    // Android may destroy all pages while the app keeps running: the user then hasn't left this one.
    const isLeft = !navigation.getState()?.routes.some((route) => route.key === key)
    if (isLeft || !post.isWorthKeeping) mediaStore.closePost(post)
    else post.setIsOpen(false)
  })
  useEffect(() => {
    mediaStore.openPost(post)
    return close
  }, [post, mediaStore, close])
  return post
}
