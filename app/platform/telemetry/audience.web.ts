import type { Audience } from './audience.types'

/** No-op: counts phones only. */
export const { setAudienceUser }: Audience = {
  setAudienceUser: async () => {},
}
