import type { ExternalMediaRecord } from 'app/api/records/posts'
import type { ShareObject } from 'app/api/records/share-object'

export const shareObjectFromExternalMedia = ({
  type,
  url,
  videoUrl,
  imageUrl,
}: ExternalMediaRecord & { url: string }): ShareObject => ({ share_type: type, data: { url, videoUrl, imageUrl } })
