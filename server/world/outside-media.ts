import type { ExternalMediaRecord } from 'app/api/records/posts'
import { pictureUrl } from '../pictures/picture-url'
import type { Post } from './posts'
import { videoFields } from './videos'
import type { World } from './world'

type OutsideMedia = ExternalMediaRecord & { post: Partial<Post> }

/** "90", "1m30s". */
function readSeconds(text: string | null) {
  const [, hours, minutes, seconds] = text?.match(/^(?:(\d+)h)?(?:(\d+)m)?(?:(\d+)s?)?$/) ?? []
  return Number(hours ?? 0) * 3600 + Number(minutes ?? 0) * 60 + Number(seconds ?? 0)
}

function fromYouTube(world: World, url: URL): OutsideMedia | undefined {
  const { hostname, pathname, searchParams } = url
  const [, kind, last] = pathname.split('/')
  const id = hostname === 'youtu.be' ? kind : pathname === '/watch' ? searchParams.get('v') : last
  if (!id || !/^[\w-]{6,}$/.test(id)) return
  const videoUrl = `https://www.youtube.com/embed/${id}`
  const imageUrl = pictureUrl(world, 'posts', `youtube-${id}`)
  const start = readSeconds(searchParams.get('t') ?? searchParams.get('start'))
  return {
    type: 'youtube',
    videoUrl,
    imageUrl,
    post: {
      type: 'youtube',
      youtube_iframe_url: videoUrl,
      youtube_original_url: url.href,
      youtube_clip_start_time_milli: start ? start * 1000 : null,
      thumbnail_img_url: imageUrl,
    },
  }
}

/** The clip itself isn't here: one of our videos stands in for it. */
function fromTwitch(world: World, url: URL): OutsideMedia | undefined {
  const path = url.hostname === 'clips.twitch.tv' ? /^\/[\w-]+$/ : /^\/(\w+)\/clip\/[\w-]+$/
  const found = url.pathname.match(path)
  if (!found) return
  const post = videoFields(world, { file: 'castle-run', twitch: found[1] ?? 'Twitch' })
  return { type: 'twitch-clip', videoUrl: url.href, imageUrl: post.thumbnail_img_url, post }
}

const sites: Record<string, ((world: World, url: URL) => OutsideMedia | undefined) | undefined> = {
  'youtube.com': fromYouTube,
  'm.youtube.com': fromYouTube,
  'youtu.be': fromYouTube,
  'twitch.tv': fromTwitch,
  'm.twitch.tv': fromTwitch,
  'clips.twitch.tv': fromTwitch,
}

/** The video that a link leads to, if posts can show it. */
export function findOutsideMedia(world: World, link: unknown): OutsideMedia | undefined {
  const url = typeof link === 'string' && URL.canParse(link) ? new URL(link) : undefined
  if (!url || !/^https?:$/.test(url.protocol)) return
  return sites[url.hostname.replace(/^www\./, '')]?.(world, url)
}
