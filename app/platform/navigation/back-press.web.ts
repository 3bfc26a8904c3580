import { isComposing } from '../inputs/is-composing.web'
import type { BackPress, Closes } from './back-press.types'

type Entry = { listener: Parameters<BackPress['onBackPress']>[0]; closes: Closes }

const entries: Entry[] = []
const isOverlay = ({ closes }: Entry) => closes !== 'page'
let pagesToClose = 0

/*
 * The browser's back button walks through its history, so each press that the app can handle needs a history entry.
 * Extra entries do no harm: each counts as a press, and an unhandled one leaves the page past all of them.
 */
const stepOf = (state: { step?: number } | null) => state?.step ?? 0
let step = 0

const addMissingSteps = () => {
  const overlays = entries.filter(isOverlay).length
  while (step < pagesToClose + overlays) history.pushState({ step: ++step }, '')
}

const press = (closable: Entry[]) => closable.toReversed().some(({ listener }) => listener() !== false)

const onHistory = ({ state }: PopStateEvent) => {
  // Entries without a state come from links within the page.
  const isBack = state && stepOf(state) < step
  step = stepOf(state)
  if (isBack && !press(entries)) history.go(-step - 1)
}

const onKeyDown = (event: KeyboardEvent) => {
  if (event.key === 'Escape' && !isComposing(event)) press(entries.filter(isOverlay))
}

const watch = () => {
  step = stepOf(history.state)
  history.replaceState({ step }, '')
  window.addEventListener('popstate', onHistory)
  window.addEventListener('keydown', onKeyDown, true) // text fields stop the propagation of their keys
  // A back press uses up an entry even if it closed nothing, as when it opened a dialog. The next click replaces it:
  // browsers skip entries that were added without a user gesture.
  window.addEventListener('click', addMissingSteps)
}

export const { onBackPress, setPagesToClose }: BackPress = {
  onBackPress(listener, closes = 'overlay') {
    if (!entries.length) watch()
    const entry = { listener, closes }
    const dialog = closes === 'dialog' ? -1 : entries.findIndex((one) => one.closes === 'dialog')
    entries.splice(dialog < 0 ? entries.length : dialog, 0, entry)
    addMissingSteps()
    return () => {
      entries.splice(entries.indexOf(entry), 1)
    }
  },
  setPagesToClose(count) {
    if (pagesToClose && !count) history.replaceState(history.state, '', '/') // a reload follows no link any more
    pagesToClose = count
    addMissingSteps()
  },
}
