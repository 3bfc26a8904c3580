import type { World } from './world'

/** The files in server/videos with their width and height; the picture of the same name is the first frame. */
const files = {
  'coins-by-moonlight': [640, 360],
  'last-jump': [360, 640],
  'castle-run': [480, 480],
} as const

export interface VideoSeed {
  file: keyof typeof files
  /** A clip within the video, in seconds. */
  youTube?: { channel: string; from?: number; to?: number }
  /** Whose stream it was cut from. */
  twitch?: string
}

/** What makes a post a video. The stand-in for YouTube's page plays the file that the address names. */
export function videoFields(world: World, { file, youTube, twitch }: VideoSeed) {
  const [width_original, height_original] = files[file]
  const media = { thumbnail_img_url: `${world.url}/videos/${file}.jpg`, width_original, height_original }
  if (!youTube)
    return {
      ...media,
      type: twitch ? ('twitch-clip' as const) : ('video' as const),
      media_url: `${world.url}/videos/${file}.mp4`,
      twitch_broadcaster_name: twitch ?? null,
    }
  const { channel, from, to } = youTube
  return {
    ...media,
    type: 'youtube' as const,
    youtube_channel_name: channel,
    youtube_iframe_url: `https://www.youtube.com/embed/${file}`,
    youtube_original_url: `https://www.youtube.com/watch?v=${file}`,
    youtube_clip_start_time_milli: from === undefined ? null : from * 1000,
    youtube_clip_end_time_milli: to === undefined ? null : to * 1000,
  }
}
