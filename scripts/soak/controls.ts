import type { Page } from '@playwright/test'

export interface Control {
  name: string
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
      return [{ name: name.slice(0, 60), x, y, isField }]
    })
  })
