import { getAnalytics, logScreenView as log, setUserId, setUserProperties } from '@react-native-firebase/analytics'
import type { Audience } from './audience.types'

export const { setAudienceUser, logScreenView }: Audience = {
  async setAudienceUser(user) {
    await setUserId(getAnalytics(), user?.id ?? null)
    if (user) await setUserProperties(getAnalytics(), { username: user.username, admin: String(user.admin) })
  },
  logScreenView: (screen) => log(getAnalytics(), { screen_name: screen, screen_class: screen }),
}
