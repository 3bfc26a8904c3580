import { DEVICE_PIXEL_RATIO } from 'app/platform/constants'
import type { ImageSource as SourceRecord } from 'expo-image'
import { Image, type StyleProp } from 'react-native'

/** A bundled picture, a URL, or a record with `uri`. */
export type ImageSource = number | string | SourceRecord

/** In layout points. */
export type OptimizationParams = { width?: number; height?: number }

/** The source for the image view. Remote pictures are requested at their displayed size. */
export const convertSource = (
  source: ImageSource,
  style?: StyleProp<object>,
  optimizationParams?: OptimizationParams,
): SourceRecord => {
  if (typeof source === 'number') return Image.resolveAssetSource(source)
  const record = typeof source === 'string' ? { uri: source } : source
  return { ...record, uri: withSize(record.uri, optimizationParams ?? sizeOfStyle(style)) }
}

const sizeOfStyle = (style: StyleProp<object>): OptimizationParams => {
  const { width, height } = (style ?? {}) as Record<string, unknown>
  if (typeof width === 'number') return { width }
  if (typeof height === 'number') return { height }
  return { width: 100 }
}

const withSize = (uri: string | undefined, size: OptimizationParams) => {
  if (!uri || !/^https?:/i.test(uri)) return uri
  try {
    const url = new URL(uri)
    for (const side of ['width', 'height'] as const) {
      if (size[side]) url.searchParams.set(side, String(size[side] * DEVICE_PIXEL_RATIO))
    }
    return url.href
  } catch {
    return uri
  }
}
