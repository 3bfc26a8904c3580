import type { Page } from '@playwright/test'

/** Locators that prove the arrival at a place of the app. */
export const landingPage = (page: Page) => page.getByText('Join Tolva')
export const home = (page: Page) => page.getByTestId('Home.NavBar')
export const events = (page: Page) => page.getByText('Events', { exact: true })

interface State {
  index?: number
  routes: { name: string; params?: object; state?: State }[]
}

const innermost = ({ routes, index = routes.length - 1 }: State): State['routes'][number] | undefined => {
  const route = routes[index]
  return route?.state ? innermost(route.state) : route
}

export const readNavigation = async (page: Page): Promise<State | null> =>
  JSON.parse((await page.evaluate(() => localStorage.getItem('NAVIGATION_STATE'))) ?? 'null')

/** The stack of open pages, topmost last, from the saved navigation state. */
export const openPages = async (page: Page) => {
  const saved = await readNavigation(page)
  return (saved?.routes ?? []).map((route) => innermost({ routes: [route] })?.name)
}
