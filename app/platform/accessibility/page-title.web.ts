import { useIsPageShown } from 'app/utils/use-is-page-shown'
import { useEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { PageTitle } from './page-title.types'
import { returnFocus } from './return-focus'

const APP = 'Tolva'

/** The title's text, with a space between title and subtitle. */
const readWords = (title?: HTMLElement) =>
  [...(title?.querySelectorAll('[dir]') ?? [])].map(({ textContent }) => textContent).join(' ') || title?.textContent

/** The titles of all visible pages, such as a tab and the page in it. The last one names the window. */
const shown = new Set<HTMLElement>()
const nameWindow = () => {
  const words = readWords([...shown].at(-1))
  document.title = words && words !== APP ? `${words} – ${APP}` : APP
}

/** False until the first page has opened: that one leaves the focus where the browser starts. */
let hasOpened = false

/** The "Back" button in the bar stays mounted. If it kept the focus, screen readers wouldn't announce the new step. */
const releaseButton = () => {
  const { activeElement } = document
  if (activeElement?.matches('button, [role="button"]')) (activeElement as HTMLElement).blur()
}

/**
 * Names the window after the page, but not after a step within one (`level` 2). The title of a new page or step takes
 * the focus if nothing else has it: what was pressed is covered by then.
 */
export function usePageTitle(hasTitle: boolean, level: 1 | 2 = 1): PageTitle {
  const ref = useRef<View>(null)
  const isShown = useIsPageShown()
  const isNew = useRef(true)
  useEffect(() => {
    const title = ref.current as unknown as HTMLElement
    if (!hasTitle || !isShown) return
    if (isNew.current && hasOpened) {
      if (level > 1) setTimeout(releaseButton)
      returnFocus(title)
    }
    isNew.current = false
    hasOpened = true
    title.style.outline = 'none' // it isn't a control
    if (level > 1) return
    shown.add(title)
    nameWindow()
    const changes = new MutationObserver(nameWindow)
    changes.observe(title, { subtree: true, childList: true, characterData: true })
    return () => {
      changes.disconnect()
      shown.delete(title)
      nameWindow()
    }
  }, [hasTitle, isShown, level])
  return hasTitle
    ? { box: { ref, role: 'heading', 'aria-level': level, tabIndex: -1 }, text: {} }
    : { box: {}, text: {} }
}
