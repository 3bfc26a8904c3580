import type { ImageNode } from 'app/api/records/server-driven-ui'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { Image } from './image'
import { Photo } from './image/photo'
import { nodeStyle } from './node-props'

export type TolvaImageData = ImageNode

/** A picture as the server describes it. */
export function TolvaImage({ data }: { data?: ImageNode | null }) {
  if (!data?.imageUrl) return null
  const { imageUrl, size, withAspectRatio } = data
  const side = size ? moderateScale(size) : undefined
  const { tintColor, ...own } = nodeStyle(data.style) ?? {}
  // Browsers paint unpositioned elements below positioned ones, such as a background.
  const style = sharedStyle({ position: 'relative', width: side, height: side, ...own })
  const resizeMode = data.resizeMode ?? 'contain'
  const width = [style.width, style.height].find((length) => typeof length === 'number') ?? PICTURE_WIDTH
  const accessibilityLabel = data.accessibilityLabel ?? ''
  const picture = { source: imageUrl, optimizationParams: { width: Number(width) }, accessibilityLabel, style }
  const isSimple = !tintColor && !withAspectRatio
  if (isSimple && (resizeMode === 'cover' || resizeMode === 'contain'))
    return <Photo {...picture} resizeMode={resizeMode} />
  return (
    <Image
      {...picture}
      resizeMode={resizeMode}
      tintColor={tintColor as string | undefined}
      withAspectRatio={withAspectRatio ?? false}
    />
  )
}
