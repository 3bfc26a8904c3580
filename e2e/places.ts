import type { Page } from '@playwright/test'

/** What shows that somebody has arrived at a place of the app. */
export const landingPage = (page: Page) => page.getByText('Join Tolva')
export const home = (page: Page) => page.getByLabel('Home.NavBar', { exact: true })
