import { onBackground } from './app-state'

let at = Number.NEGATIVE_INFINITY

/** Somebody presses or types something, or has opened the app by a notification, a link or a share. */
export const reportUse = () => {
  at = Date.now()
}

/** Its time; before the first one since the start it is infinitely long ago. */
export const getLastUse = () => at

let leftAt = Number.NEGATIVE_INFINITY
onBackground(() => {
  leftAt = Date.now()
})

/** When the app was last put away. */
export const getLastLeave = () => leftAt

/** For the system's questions. Android puts the app away for them, and an update would come as they close. */
export const withoutLeave = <Answer>(question: Promise<Answer>): Promise<Answer> =>
  question.finally(() => {
    leftAt = Number.NEGATIVE_INFINITY
  })
