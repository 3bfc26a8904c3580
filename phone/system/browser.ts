import { wait } from 'app/utils/wait'
import type { Platform } from '../packages'
import type { Screen } from '../views/screen'
import type { View } from '../views/view'
import type { Emit, Route } from './network'

/** Layers over the whole window, as react-native-screens keeps them in front of whatever else the window shows. */
const coversWindow = (view: View): boolean =>
  view.name === 'RNSFullWindowOverlay'
    ? view.children.some(({ props }) => props.pointerEvents !== 'none')
    : view.children.some(coversWindow)

/** The system's browser. On a sign-on page its user goes on as the first person offered, which leads back to the app. */
export function createBrowser(platform: Platform, emit: Emit, route: Route, screen: Screen) {
  let isStaying = false
  const signOn = async (page: string): Promise<string> => {
    if (isStaying) return new Promise(() => {})
    const answer = await fetch(route(page), { headers: { 'user-agent': platform } })
    return /href="([^"]+)"/.exec(await answer.text())?.[1]?.replaceAll('&amp;', '&') ?? ''
  }
  const module = {
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['com.android.chrome'] }),
    /** Android passes the way back to whoever listens for links. */
    async openBrowserAsync(page: string) {
      void signOn(page).then((url) => emit('url', { url }))
      return { type: 'opened' }
    },
    /** iPhones hand it to the one who asked. */
    async openAuthSessionAsync(page: string) {
      await wait(1000) // the page slides in
      if (screen.views().some(coversWindow)) return new Promise(() => {}) // neither its fields nor "Cancel" can be pressed
      return { type: 'success', url: await signOn(page) }
    },
  }
  return {
    module,
    /** Its user stays on the page, behind which Android may end the app. */
    stay() {
      isStaying = true
    },
  }
}
