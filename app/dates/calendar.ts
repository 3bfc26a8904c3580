import { hasPassed } from './has-passed'

/** A Date, milliseconds since 1970, or a date string. */
export type DateLike = Date | number | string

const DAY = 24 * 60 * 60 * 1000

/** The server sends a space between date and time, which not every engine parses. */
export const toDate = (value: DateLike) =>
  new Date(typeof value === 'string' ? value.replace(/^(\d{4}-\d\d-\d\d) /, '$1T') : value)

export const startOfDay = (value: DateLike = Date.now()) => {
  const date = toDate(value)
  date.setHours(0, 0, 0, 0)
  return date
}

export const addDays = (date: Date, days: number) => {
  const moved = new Date(date)
  moved.setDate(moved.getDate() + days)
  return moved
}

/** Difference in calendar days: -1 for yesterday. Observers that use it re-render at midnight. */
export const daysFromToday = (value: DateLike) => {
  const today = startOfDay()
  hasPassed(new Date(+addDays(today, 1) - 1))
  return Math.round((+startOfDay(value) - +today) / DAY) // rounded, because of days with a clock change
}

export const isThisYear = (value: DateLike) => toDate(value).getFullYear() === new Date().getFullYear()

/** Full months between two dates. */
export function wholeMonths(from: Date, to: Date) {
  const months = (to.getFullYear() - from.getFullYear()) * 12 + to.getMonth() - from.getMonth()
  const anniversary = new Date(from)
  anniversary.setMonth(anniversary.getMonth() + months)
  return anniversary > to ? months - 1 : months
}
