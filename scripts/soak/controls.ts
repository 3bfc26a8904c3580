import type { Page } from '@playwright/test'

export interface Control {
  name: string
  isOn: boolean
  x: number
  y: number
  isField: boolean
}

/** What a finger could press now: in sight, enabled and not covered by anything. */
export const findControls = (page: Page): Promise<Control[]> =>
  page.evaluate(() => {
    const pressable = '[role=button], [role=tab], [role=link], [role=switch], [role=checkbox], [role=radio], button, a'
    const fields = 'input, textarea'
    return [...document.querySelectorAll<HTMLElement>(`${pressable}, ${fields}`)].flatMap((element) => {
      const { left, top, width, height } = element.getBoundingClientRect()
      const x = left + width / 2
      const y = top + height / 2
      const seen = document.elementFromPoint(x, y)
      if (!(width && height && seen && element.contains(seen))) return []
      if (element.closest('[aria-disabled=true], [disabled]')) return []
      const isField = element.matches(fields)
      const name =
        element.getAttribute('aria-label') ?? element.getAttribute('placeholder') ?? element.textContent ?? ''
      const isOn = element.ariaChecked === 'true'
      return [{ name, isOn, x, y, isField }]
    })
  })

/** Waits for a control, scrolling further down and then back to the top. */
export async function findControl(page: Page, wanted: RegExp, patience = 10) {
  for (let tries = 1; tries <= patience; tries++) {
    const found = (await findControls(page)).findLast(({ name }) => wanted.test(name))
    if (found) return found
    if (tries % 10 === 0) await scroll(page, -100_000)
    else if (tries % 10 > 4) await scroll(page, 300)
    await page.waitForTimeout(300)
  }
}

/** Scrolls whatever is in the middle of the screen, by a distance in pixels. */
export async function scroll(page: Page, distance: number) {
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, distance)
}
