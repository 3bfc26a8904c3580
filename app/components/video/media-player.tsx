import { VideoYouTube, type YouTubeVideoData } from 'app/components/you-tube'
import type { VideoContext } from 'app/models/content-store/video-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { VideoPlayer } from 'app/platform/media/video-player'
import type { VideoHandle, VideoProgress } from 'app/platform/media/video-player.types'
import { untracked } from 'mobx'
import { isAlive } from 'mobx-state-tree'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'

export interface VideoSource {
  videoUrl?: string | null
  youTubeVideoData?: YouTubeVideoData | null
}

interface MediaPlayerProps extends VideoSource {
  ref: Ref<VideoHandle>
  model: VideoContext
  paused: boolean
  muted: boolean
  keepsScreenOn?: boolean
  /** How often YouTube's page is asked for its position, in milliseconds. */
  progressUpdateInterval?: number
  onLoadStart?: () => void
  onLoad?: () => void
  onReadyForDisplay?: () => void
  onError: () => void
}

/** Plays a file or a YouTube video, starting at the model's position. */
export function MediaPlayer({
  ref,
  model,
  videoUrl,
  youTubeVideoData,
  paused,
  muted,
  keepsScreenOn,
  progressUpdateInterval,
  onLoadStart,
  onReadyForDisplay,
  ...events
}: MediaPlayerProps) {
  const { contentStore } = useStores()
  const seekOnLoad = untracked(() => model.currentTime) // observed, it would render the player ten times a second
  const onProgress = (progress: VideoProgress) => {
    if (isAlive(model) && !paused) model.updateProgress(progress)
  }
  if (youTubeVideoData)
    return (
      <VideoYouTube
        {...youTubeVideoData}
        {...events}
        {...{ ref, paused, muted, progressUpdateInterval, seekOnLoad, onProgress }}
        onLoadStart={() => {
          onLoadStart?.()
          onReadyForDisplay?.()
        }}
        style={StyleSheet.absoluteFill}
      />
    )
  if (!videoUrl) return null
  return (
    <VideoPlayer
      {...events}
      {...{ ref, keepsScreenOn, seekOnLoad, onProgress, onLoadStart, onReadyForDisplay }}
      url={videoUrl}
      isPaused={paused}
      isMuted={muted}
      onNeedsPress={() => contentStore.setPlayingMediaId(model.routeKey, '')} // shows "Play" on this video only
    />
  )
}
