import type { MediaTag, UserMedia } from 'app/models/records/user-media'

export interface TaggedScreenItem {
  id: string
  title: string
  type: 'user' | 'community' | 'event' | 'game'
  iconSource: { uri?: string }
  approvalSate?: string
}

export const isApproved = ({ approvalSate }: Pick<MediaTag, 'approvalSate'>) => approvalSate !== 'rejected'

/** The rows of the page that lists a post's tags. */
export const getTaggedScreenData = ({ tags }: Pick<UserMedia, 'tags'>): TaggedScreenItem[] => {
  const rows = (type: TaggedScreenItem['type'], list?: readonly MediaTag[]) =>
    (list ?? []).map(({ id, name, img_url, approvalSate }) => ({
      id,
      title: name,
      type,
      iconSource: { uri: img_url },
      approvalSate,
    }))
  return [
    ...rows('user', tags?.users),
    ...rows('community', tags?.communities?.filter(isApproved)),
    ...rows('event', tags?.events),
    ...rows('game', tags?.games),
  ]
}
