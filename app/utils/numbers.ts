/** 1234567 as "1,234,567". */
export const formatNumber = (value?: number | null) => value?.toLocaleString('en') ?? ''

/** Parses a number; accepts text that starts with one. */
export const isNumber = (value: unknown) =>
  typeof value === 'number' || (value != null && !Number.isNaN(Number.parseInt(String(value), 10)))

export const clamp = (value: number, min: number, max: number) => {
  'worklet' // also called on the UI thread
  return Math.min(Math.max(value, min), max)
}
