import type { ClosingQuestion } from './closing-question.types'

const ask = (event: BeforeUnloadEvent) => {
  event.preventDefault()
  event.returnValue = true // for browsers that don't go by the prevented default
}

/** Only listens while there is something to ask: a page with this listener can't be kept for the back button. */
export const { setAsksBeforeClosing }: ClosingQuestion = {
  setAsksBeforeClosing(asks) {
    if (asks) window.addEventListener('beforeunload', ask)
    else window.removeEventListener('beforeunload', ask)
  },
}
