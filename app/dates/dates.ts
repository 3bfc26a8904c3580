import { type TxKey, translate } from 'app/i18n/translate'
import { numberWithOrdinalSuffix } from 'app/utils/numbers'
import { addDays, type DateLike, daysFromToday, isThisYear, startOfDay, toDate, wholeMonths } from './calendar'
import { hasPassed } from './has-passed'

export const DATE_FORMATS = { BASIC: 'MM/DD/YYYY' }

/** A date that means "forever". */
export const maxDate = '2038-01-01 00:00:00'

const MONTHS = 'January February March April May June July August September October November December'.split(' ')
const DAYS = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ')

const twoDigits = (value: number) => String(value).padStart(2, '0')
const hourOfTwelve = (date: Date) => date.getHours() % 12 || 12

const tokens: Record<string, (date: Date) => string | number> = {
  YYYY: (date) => date.getFullYear(),
  YY: (date) => twoDigits(date.getFullYear() % 100),
  MMMM: (date) => MONTHS[date.getMonth()] ?? '',
  MMM: (date) => MONTHS[date.getMonth()]?.slice(0, 3) ?? '',
  MM: (date) => twoDigits(date.getMonth() + 1),
  M: (date) => date.getMonth() + 1,
  Do: (date) => numberWithOrdinalSuffix(date.getDate()),
  DD: (date) => twoDigits(date.getDate()),
  D: (date) => date.getDate(),
  dddd: (date) => DAYS[date.getDay()] ?? '',
  ddd: (date) => DAYS[date.getDay()]?.slice(0, 3) ?? '',
  hh: (date) => twoDigits(hourOfTwelve(date)),
  h: hourOfTwelve,
  mm: (date) => twoDigits(date.getMinutes()),
  A: (date) => (date.getHours() < 12 ? 'AM' : 'PM'),
  a: (date) => (date.getHours() < 12 ? 'am' : 'pm'),
}
const token = new RegExp(Object.keys(tokens).join('|'), 'g')

/** Formats a date in local time and English; now by default. */
export const formatDate = (value?: DateLike | null, format = DATE_FORMATS.BASIC) => {
  const date = toDate(value ?? Date.now())
  return format.replace(token, (name) => String(tokens[name]?.(date)))
}

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** Age in the largest unit: "3d", "just now". Observers that use it re-render as the age grows. */
export function getTimeFromNowText(value: DateLike) {
  const date = toDate(value)
  const age = Math.max(Date.now() - date.getTime(), 0) // a server's clock may be ahead
  const unit = age < HOUR ? MINUTE : age < DAY ? HOUR : DAY
  hasPassed(new Date(date.getTime() + (Math.floor(age / unit) + 1) * unit - 1))
  const minutes = Math.floor(age / MINUTE)
  const months = wholeMonths(date, new Date())
  const counts: [number, TxKey][] = [
    [Math.floor(months / 12), 'dates.yearsAgo'],
    [months, 'dates.monthsAgo'],
    [Math.floor(minutes / (7 * 24 * 60)), 'dates.weeksAgo'],
    [Math.floor(minutes / (24 * 60)), 'dates.daysAgo'],
    [Math.floor(minutes / 60), 'dates.hoursAgo'],
    [minutes, 'dates.minutesAgo'],
  ]
  const [count, tx] = counts.find(([count]) => count > 0) ?? [0, 'dates.justNow' as const]
  return translate(tx, { count })
}

function nameNearDay(daysFromToday: number) {
  if (daysFromToday === 0) return translate('directMessageScreen.today')
  if (daysFromToday === -1) return translate('directMessageScreen.yesterday')
  if (daysFromToday === 1) return translate('dates.tomorrow')
}

/** "Yesterday at 2:30 PM"; the date when a week or more away. */
export function relativeFormat(value: DateLike) {
  const days = daysFromToday(value)
  if (Math.abs(days) >= 7) return formatDate(value)
  const weekday = formatDate(value, 'dddd')
  const day = nameNearDay(days) ?? (days < 0 ? translate('dates.lastWeekday', { weekday }) : weekday)
  return translate('dates.dayAndTime', { day, time: formatDate(value, 'h:mm A') })
}

/** Timestamp of a message. */
export function formatDMDate(value: DateLike) {
  if (daysFromToday(value) === 0) return formatDate(value, 'h:mm A')
  if (toDate(value) > addDays(startOfDay(), -7)) return formatDate(value, 'ddd h:mm A')
  return formatDate(value, isThisYear(value) ? 'MMM D, h:mm A' : 'M/D/YY, h:mm A')
}

/** Timestamp of a conversation in the inbox. */
export function formatDMInboxDate(value: DateLike) {
  const date = toDate(value)
  const yearAgo = startOfDay()
  yearAgo.setFullYear(yearAgo.getFullYear() - 1)

  if (daysFromToday(value) === 0) return formatDate(value, 'h:mm A')
  if (date > addDays(startOfDay(), -1)) return translate('directMessageScreen.yesterday')
  if (date > addDays(startOfDay(), -7)) return formatDate(value, 'ddd')
  return formatDate(value, date > yearAgo ? 'MMM D' : 'M/D/YY')
}

/** Sorts in place, newest first. */
export const sortArrayByDate = <Field extends string, Item extends { [Name in Field]?: DateLike | null }>(
  list: Item[],
  field: Field,
) => list.sort((one, other) => +toDate(other[field] ?? 0) - +toDate(one[field] ?? 0))

/** "Today", "Yesterday" or "Mar 7". */
export function abbreviatedDateFromTimestamp(value: DateLike) {
  const days = daysFromToday(value)
  return (days <= 0 && nameNearDay(days)) || formatDate(value, 'MMM D')
}
