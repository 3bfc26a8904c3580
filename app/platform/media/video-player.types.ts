import type { ReactNode, Ref } from 'react'

export interface VideoHandle {
  /** To a position in seconds from the start. */
  seek(seconds: number): void
}

/** In seconds. */
export interface VideoProgress {
  currentTime: number
  seekableDuration: number
}

interface VideoPlayerProps {
  ref?: Ref<VideoHandle>
  url: string
  isPaused: boolean
  isMuted: boolean
  /** Whether the screen stays on during playback; by default only with sound. */
  keepsScreenOn?: boolean
  /** Start position, in seconds. */
  seekOnLoad?: number
  onLoadStart?: () => void
  onLoad?: () => void
  /** The first frame can be seen. */
  onReadyForDisplay?: () => void
  /** Ten times a second while it plays. */
  onProgress: (progress: VideoProgress) => void
  onError: () => void
  /** Some browsers only let a press start it: Safari if it has sound, and iPhones that save power. */
  onNeedsPress: () => void
}

export interface VideoPlayerModule {
  /** A video file that fills its parent and loops. Its memory is free again once it is unmounted. */
  VideoPlayer(props: VideoPlayerProps): ReactNode
}
