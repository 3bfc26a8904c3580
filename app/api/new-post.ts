import type { ShareObject } from 'app/api/records/share-object'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { createFilePayload, form } from './form'
import { path } from './path'
import type { UploadProgress } from './transport.types'

export interface NewPost {
  /** Its size in pixels isn't sent: the server measures the file itself. */
  file?: { uri: string; type: string; width?: number | null; height?: number | null } | null
  text?: string
  text_entities?: TextEntityRecord[] | null
  community_id?: string | null
  group_id?: string | null
  commenting_disabled?: boolean | number
  is_public?: boolean | number
  width?: number | null
  height?: number | null
  shareObject?: ShareObject | null
  /** Idempotency key, the same for every attempt. */
  key?: string
  onProgress?: (progress: UploadProgress) => void
}

const suffixes: Record<string, string> = {
  event: '/event-share',
  'match-details': '/match-details',
  'twitch-clip': '/twitch-clips',
  youtube: '/youtube',
}

const sharedFields: Record<string, string[]> = {
  event: ['event_id'],
  'match-details': ['user_id', 'game_id', 'match_stats_id'],
  'twitch-clip': ['url'],
  youtube: ['url'],
  video: ['url'],
}

const home = ({ community_id, group_id }: NewPost) => {
  if (community_id) return path`/communities/${community_id}/media`
  if (group_id) return path`/groups/${group_id}/media`
  return '/user-media'
}

export const buildPostMediaUrl = (post: Pick<NewPost, 'community_id' | 'group_id' | 'shareObject'>) =>
  home(post) + (suffixes[post.shareObject?.share_type ?? ''] ?? '')

export function appendSharePostMediaData({ data, shareObject }: { data: FormData } & Pick<NewPost, 'shareObject'>) {
  const fields = sharedFields[shareObject?.share_type ?? ''] ?? []
  for (const field of fields) data.append(field, shareObject?.data[field] ?? '')
}

export async function newPostForm({ file, text = '', text_entities, width, height, shareObject, ...post }: NewPost) {
  const data = await form({
    commenting_disabled: post.commenting_disabled ?? false,
    is_public: post.is_public ?? true,
    text,
    text_entities: JSON.stringify(text_entities ?? []),
    width: width || undefined,
    height: height || undefined,
    file: file && createFilePayload(file.uri, file.type),
  })
  appendSharePostMediaData({ data, shareObject })
  return data
}
