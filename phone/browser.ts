import type { Emit, Route } from './network'
import type { Platform } from './packages'

/** The system's browser. On a sign-on page its user goes on as the first person offered, which leads back to the app. */
export function createBrowser(platform: Platform, emit: Emit, route: Route) {
  const signOn = async (page: string) => {
    const answer = await fetch(route(page), { headers: { 'user-agent': platform } })
    return /href="([^"]+)"/.exec(await answer.text())?.[1]?.replaceAll('&amp;', '&') ?? ''
  }
  return {
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['com.android.chrome'] }),
    /** Android passes the way back to whoever listens for links. */
    async openBrowserAsync(page: string) {
      void signOn(page).then((url) => emit('url', { url }))
      return { type: 'opened' }
    },
    /** iPhones hand it to the one who asked. */
    openAuthSessionAsync: async (page: string) => ({ type: 'success', url: await signOn(page) }),
  }
}
