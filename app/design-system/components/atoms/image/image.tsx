import { ImageBackground, Image as ImageComponent, type ImageProps as ViewProps } from 'expo-image'
import { type ReactNode, useEffect, useState } from 'react'
import { convertSource, type ImageSource, type OptimizationParams } from './convert-source'
import { tryAgain } from './try-again'
import { type ImageSize, sizeWithRatio, useImageSize } from './use-image-size'

export { ImageComponent }

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill', center: 'none', repeat: 'none' } as const

export type ImageProps = Omit<ViewProps, 'source' | 'resizeMode'> & {
  source?: ImageSource | null
  /** Overlays the picture. */
  children?: ReactNode
  resizeMode?: keyof typeof fits
  /** The displayed size, where `style` has no numbers for it. */
  optimizationParams?: OptimizationParams
  /** Keeps the picture's aspect ratio; the picture is hidden until that is known. */
  withAspectRatio?: boolean
}

export function Image({ source, optimizationParams, withAspectRatio, resizeMode, style, ...props }: ImageProps) {
  const picture = source ? convertSource(source, style, optimizationParams) : undefined
  const known = knownSize(picture)
  const measured = useImageSize(withAspectRatio && !known ? picture?.uri : undefined)
  const { attempt, fail } = useAttempts(picture?.uri)
  if (!picture) return null

  const { aspectRatio } = known ?? measured
  const shape = withAspectRatio && (aspectRatio ? { aspectRatio } : { opacity: 0 })
  const View = props.children ? ImageBackground : ImageComponent
  return (
    <View
      // A recycled list row must not flash the picture of its previous item. A new key also reloads a failed picture.
      recyclingKey={`${attempt} ${picture.uri}`}
      contentFit={resizeMode && fits[resizeMode]}
      accessibilityLabel="" // hidden from screen readers, unless `props` has a label
      {...props}
      onError={(event) => {
        fail()
        props.onError?.(event)
      }}
      style={[style, shape]}
      source={picture}
    />
  )
}

/** Bundled pictures know their size. */
const knownSize = (picture?: { width?: number | null; height?: number | null }): ImageSize | undefined =>
  picture?.width && picture.height ? sizeWithRatio(picture.width, picture.height) : undefined

/** Counts how often the picture has been tried again. */
function useAttempts(uri?: string) {
  const [{ attempt, failed }, setState] = useState<{ attempt: number; failed?: string }>(FIRST)
  const hasFailed = Boolean(uri) && failed === uri
  useEffect(() => {
    if (hasFailed) return tryAgain(() => setState({ attempt: attempt + 1 }))
  }, [attempt, hasFailed])
  return { attempt, fail: () => setState({ attempt, failed: uri }) }
}

const FIRST = { attempt: 0 }
