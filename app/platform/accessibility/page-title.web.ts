import { useIsPageShown } from 'app/utils/use-is-page-shown'
import { useEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { PageTitle } from './page-title.types'
import { returnFocus } from './return-focus'

const APP = 'Tolva'

/** With a space between a title and what stands below it. */
const readWords = (title?: HTMLElement) =>
  [...(title?.querySelectorAll('[dir]') ?? [])].map(({ textContent }) => textContent).join(' ') || title?.textContent

/** Of the pages that are shown, such as a tab and what stands in it. The last one names the window. */
const shown = new Set<HTMLElement>()
const nameWindow = () => {
  const words = readWords([...shown].at(-1))
  document.title = words && words !== APP ? `${words} – ${APP}` : APP
}

/** The first page leaves the focus where the browser begins. */
let hasOpened = false

/** "Back" in the bar stays, and would keep the focus: the step that it leads to would open in silence. */
const releaseButton = () => {
  const { activeElement } = document
  if (activeElement?.matches('button, [role="button"]')) (activeElement as HTMLElement).blur()
}

/** Names the window after the page, not after a step of one, and gives a new page the focus if nothing has it: what was pressed is covered. */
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
