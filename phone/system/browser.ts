import { wait } from 'app/utils/wait'
import type { Platform } from '../packages'
import type { Screen } from '../views/screen'
import type { View } from '../views/view'
import type { Emit, Route } from './network'

/** Whether an overlay takes touches: react-native-screens keeps overlays in front of everything, even this browser. */
const coversWindow = (view: View): boolean =>
  view.name === 'RNSFullWindowOverlay'
    ? view.children.some(({ props }) => props.pointerEvents !== 'none')
    : view.children.some(coversWindow)

/** The system's browser. On a sign-on page, the user picks the first account, which redirects to the app. */
export function createBrowser(platform: Platform, emit: Emit, route: Route, screen: Screen) {
  let isStaying = false
  const signOn = async (page: string): Promise<string> => {
    if (isStaying) return new Promise(() => {})
    const answer = await fetch(route(page), { headers: { 'user-agent': platform } })
    return /href="([^"]+)"/.exec(await answer.text())?.[1]?.replaceAll('&amp;', '&') ?? ''
  }
  const module = {
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['com.android.chrome'] }),
    /** On Android, the redirect reaches the app as a link event. */
    async openBrowserAsync(page: string) {
      void signOn(page).then((url) => emit('url', { url }))
      return { type: 'opened' }
    },
    /** On iPhones, the promise resolves with the redirect. */
    async openAuthSessionAsync(page: string) {
      await wait(1000) // the page slides in
      if (screen.views().some(coversWindow)) return new Promise(() => {}) // neither fields nor "Cancel" can be pressed
      return { type: 'success', url: await signOn(page) }
    },
  }
  return {
    module,
    /** The user stays on the page, while Android may end the app in the background. */
    stay() {
      isStaying = true
    },
  }
}
