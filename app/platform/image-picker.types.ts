export interface ImagePickerOptions {
  mediaType?: 'photo' | 'any'
  /** Let the user choose the part of `width` by `height` pixels to keep. */
  cropping?: boolean
  /** Show that part as a circle; the picture stays a rectangle. */
  cropperCircleOverlay?: boolean
  width: number
  height: number
  forceJpg?: boolean
  includeBase64?: boolean
  writeTempFile?: boolean
}

export interface PickedMedia {
  path: string
  /** The original, where the platform tells it: better than `path` when set. */
  sourceURL?: string
  mime: string
  width: number
  height: number
  /** In bytes. */
  size: number
  /** Of a video, in milliseconds. */
  duration?: number | null
}

/** Rejects when the user cancels. */
export type OpenImagePicker = (options: ImagePickerOptions) => Promise<PickedMedia>
