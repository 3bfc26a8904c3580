import type { Locator } from '@playwright/test'
import { wait } from 'app/utils/wait'

/** For times that are measured: `waitFor` looks only twice a second, once it has waited for a while. */
export async function seen(locator: Locator) {
  while (!(await locator.isVisible())) await wait(20)
}
