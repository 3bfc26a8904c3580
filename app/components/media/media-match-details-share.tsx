import { observer } from 'mobx-react-lite'
import type { MediaBodyProps } from './generic-media.types'
import { MediaContentRemoved, MediaUnsupported } from './media-notices'

/** A shared match: a card that the server describes. */
export const MediaMatchDetailsShare = observer(({ item, headerBackgroundColor }: MediaBodyProps) => {
  const isEmpty = !Object.keys(item.serverDrivenUI ?? {}).length
  const Notice = isEmpty ? MediaContentRemoved : MediaUnsupported
  return <Notice headerBackgroundColor={headerBackgroundColor} />
})
