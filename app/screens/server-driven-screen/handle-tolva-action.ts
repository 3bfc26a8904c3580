import type { ShareAction } from 'app/api/records/server-driven-ui'
import type { MediaStore } from 'app/models/media-store/media-store'

/** Runs the action that the server has set for a button. Actions that this version doesn't know are ignored. */
export function handleTolvaAction({ type, data }: ShareAction, { mediaStore }: { mediaStore?: MediaStore }) {
  if (type === 'tolva-share-action' && data?.share_type === 'match-details') void mediaStore?.share(data)
}
