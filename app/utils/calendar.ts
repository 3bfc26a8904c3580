/** A date, milliseconds since 1970, or a text that reads as a date. */
export type DateLike = Date | number | string

const DAY = 24 * 60 * 60 * 1000

/** Not every engine reads a blank between day and time, as the server writes it. */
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

/** -1 for any time of yesterday. Rounded, since a day with a change of clocks is longer or shorter. */
export const daysFromToday = (value: DateLike) => Math.round((+startOfDay(value) - +startOfDay()) / DAY)

export const isThisYear = (value: DateLike) => toDate(value).getFullYear() === new Date().getFullYear()

/** How many times the day of the month has come round. */
export function wholeMonths(from: Date, to: Date) {
  const months = (to.getFullYear() - from.getFullYear()) * 12 + to.getMonth() - from.getMonth()
  const anniversary = new Date(from)
  anniversary.setMonth(anniversary.getMonth() + months)
  return anniversary > to ? months - 1 : months
}
