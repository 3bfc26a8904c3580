import type { ShareAction } from 'app/api/records/server-driven-ui'
import type { MediaStore } from 'app/models/media-store/media-store'

/** Runs what the server put on a button. What this version doesn't know does nothing. */
export function handleTolvaAction({ type, data }: ShareAction, { mediaStore }: { mediaStore?: MediaStore }) {
  if (type === 'tolva-share-action' && data?.share_type === 'match-details') void mediaStore?.share(data)
}
