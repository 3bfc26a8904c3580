import { getAnalytics, setUserId, setUserProperties } from '@react-native-firebase/analytics'
import type { Audience } from './audience.types'

export const { setAudienceUser }: Audience = {
  async setAudienceUser(user) {
    await setUserId(getAnalytics(), user?.id ?? null)
    if (user) await setUserProperties(getAnalytics(), { username: user.username, admin: String(user.admin) })
  },
}
