/**
 * Kept, since phones would otherwise create a formatter for each number, which is slow. Created on first use, since the
 * first page loads this file.
 */
let english: Intl.NumberFormat | undefined

/** 1234567 as "1,234,567". */
export function formatNumber(value?: number | null) {
  if (value == null) return ''
  english ??= new Intl.NumberFormat('en')
  return english.format(value)
}

/** The text of a badge: "7", "99+". */
export const formatCount = (count: number, most = 99) => (count > most ? `${most}+` : String(count))

/** 1st, 2nd, 3rd, 4th, 11th, 21st. */
export const numberWithOrdinalSuffix = (value: number) => {
  const ending = value % 100 > 10 && value % 100 < 14 ? undefined : ['', 'st', 'nd', 'rd'][value % 10]
  return `${value}${ending || 'th'}`
}

/** Whether a value is a number, or text that starts with one. */
export const isNumber = (value: unknown) =>
  typeof value === 'number' || (value != null && !Number.isNaN(Number.parseInt(String(value), 10)))

export const clamp = (value: number, min: number, max: number) => {
  'worklet' // also called on the UI thread
  return Math.min(Math.max(value, min), max)
}
