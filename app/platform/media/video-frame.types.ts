import type { ReactNode } from 'react'

export interface VideoFrameProps {
  uri: string
  fit: 'contain' | 'cover'
  /** Called once the frame has loaded or failed. */
  onLoadEnd?: () => void
}

export interface VideoFrameModule {
  /** The first picture of a video file, for one without a thumbnail. Fills its parent. */
  VideoFrame(props: VideoFrameProps): ReactNode
}
