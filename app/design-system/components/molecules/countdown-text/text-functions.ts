import { translate, translatePlural } from 'app/i18n/translate'
import type { CountdownValues } from '../countdown-timer'

export type CountdownToTextFunction = (values: CountdownValues) => string

const twoDigits = (count: number) => String(count).padStart(2, '0')

const largestUnit = ({ days, hours, minutes, seconds }: CountdownValues) => {
  if (days) return { count: days, tx: 'countdown.day', letter: 'd' } as const
  if (hours) return { count: hours, tx: 'countdown.hour', letter: 'h' } as const
  if (minutes) return { count: minutes, tx: 'countdown.minute', letter: 'm' } as const
  return { count: seconds, tx: 'countdown.second', letter: 's' } as const
}

/** "5 minutes" */
const inWords = (values: CountdownValues) => {
  const { tx, count } = largestUnit(values)
  return translatePlural(tx, { count })
}

/** "05:09:00" */
export const basicColonSeparatedCountdownTextFunction: CountdownToTextFunction = ({ hours, minutes, seconds }) =>
  [hours, minutes, seconds].map(twoDigits).join(':')

/** "Expires in 3 days" */
export const rewardExpiresAtCountdownTextFunction: CountdownToTextFunction = (values) =>
  translate('eventRewards.expiresIn', { time: inWords(values), suffix: '' })

/** "Expires in 3d" */
export const rewardExpiresAtCountdownTextFunctionAbbreviated: CountdownToTextFunction = (values) => {
  const { count, letter } = largestUnit(values)
  return translate('eventRewards.expiresIn', { time: count, suffix: letter })
}

/** "Updated 5 minutes ago", and "Updated Now" during the first minute. */
export const updatedAtCountdownTextFunction: CountdownToTextFunction = (values) => {
  const isRecent = !values.isPast || !(values.days || values.hours || values.minutes)
  return isRecent
    ? translate('eventResults.updatedNow')
    : translate('eventResults.updatedAgo', { time: inWords(values) })
}
