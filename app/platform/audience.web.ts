import type { Audience } from './audience.types'

/** Counts phones only. */
export const { setAudienceUser }: Audience = {
  setAudienceUser: async () => {},
}
