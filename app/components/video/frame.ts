import { DEFAULT_VIDEO_ASPECT_RATIO } from 'app/models/content-store/video-context'
import { nearestAspectRatio, SUPPORTED_VIDEO_ASPECT_RATIOS } from 'app/utils/aspect-ratio'
import type { ViewStyle } from 'react-native'

export type VideoFit = 'contain' | 'cover'

export interface FrameSize {
  /** The media's natural size. */
  width?: number | null
  height?: number | null
  /** A fixed frame, once the natural size is known. */
  containerWidth?: number
  containerHeight?: number
  useNearestSupportedAspectRatio?: boolean
}

interface Frame {
  style: ViewStyle
  aspectRatio: number
}

/** 854 × 480 is nearly 16:9: the difference would be a thin black line. */
const HAIRLINE = 0.01

export function frameOf({
  width,
  height,
  containerWidth,
  containerHeight,
  useNearestSupportedAspectRatio = false,
}: FrameSize): Frame {
  const isKnown = Boolean(width && height)
  if (isKnown && containerWidth && containerHeight)
    return {
      style: { width: containerWidth, height: containerHeight },
      aspectRatio: containerWidth / containerHeight,
    }
  const own = isKnown ? Number(width) / Number(height) : DEFAULT_VIDEO_ASPECT_RATIO
  const nearest = nearestAspectRatio(width, height, SUPPORTED_VIDEO_ASPECT_RATIOS, own)
  const isClose = Math.abs(nearest / own - 1) < HAIRLINE
  const aspectRatio = useNearestSupportedAspectRatio && !isClose ? nearest : own
  return { style: { width: '100%', aspectRatio }, aspectRatio }
}

/** Size of the media in its own proportions: "contain" fits it into the frame, "cover" fills the frame and crops it. */
export const mediaBox = (frameRatio: number, aspectRatio: number, fit: VideoFit): ViewStyle =>
  (fit === 'contain') === frameRatio >= aspectRatio ? { height: '100%', aspectRatio } : { width: '100%', aspectRatio }
