import { onBackground } from './app-state'

let at = Number.NEGATIVE_INFINITY

/** Call it when the user presses or types something, or opens the app by a notification, a link or a share. */
export const reportUse = () => {
  at = Date.now()
}

/** Timestamp of the last use, or -Infinity if there was none since the start. */
export const getLastUse = () => at

let leftAt = Number.NEGATIVE_INFINITY
onBackground(() => {
  leftAt = Date.now()
})

/** Timestamp at which the app last went to the background. */
export const getLastBackgroundTime = () => leftAt

/** For system prompts. Android backgrounds the app while they show: closing one must not install an update. */
export const duringSystemPrompt = <Answer>(question: Promise<Answer>): Promise<Answer> =>
  question.finally(() => {
    leftAt = Number.NEGATIVE_INFINITY
  })
