import type { ClosingQuestion } from './closing-question.types'

const ask = (event: BeforeUnloadEvent) => {
  event.preventDefault()
  event.returnValue = true // for browsers that ignore `preventDefault` here
}

/** Listens only while needed: this listener keeps a page out of the browser's back/forward cache. */
export const { setAsksBeforeClosing }: ClosingQuestion = {
  setAsksBeforeClosing(asks) {
    if (asks) window.addEventListener('beforeunload', ask)
    else window.removeEventListener('beforeunload', ask)
  },
}
