import type { Audience } from './audience.types'

/** Counts phones only. */
export const { setAudienceUser, logScreenView }: Audience = {
  setAudienceUser: async () => {},
  logScreenView: async () => {},
}
