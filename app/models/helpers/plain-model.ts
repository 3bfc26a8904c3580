import { toDate } from 'app/dates/calendar'
import { isRecord } from 'app/utils/is-record'
import { types } from 'mobx-state-tree'

/** Returns a server value, validated and with its defaults, or throws `Unreadable`. */
export type Read<T> = (value: unknown) => T

/** Names the field, never its value: that may be private. */
export class Unreadable extends Error {
  constructor(readonly field = '') {
    super(`Unreadable: "${field}"`)
  }
}

/** Finds the field in an error message: the library passes on nothing else. */
export const unreadableField = (message?: string) => message?.match(/Unreadable: "(.+)"$/)?.slice(1) ?? []

/** Reads a nested value, and adds its field to the error's path. */
function readAt<T>(field: string | number, read: Read<T>, value: unknown) {
  try {
    return read(value)
  } catch (error) {
    if (!(error instanceof Unreadable)) throw error
    throw new Unreadable(error.field ? `${field}/${error.field}` : String(field))
  }
}

const only =
  <T>(isValid: (value: unknown) => boolean): Read<T> =>
  (value) => {
    if (isValid(value)) return value as T
    throw new Unreadable()
  }

export const text = only<string>((value) => typeof value === 'string')
export const number = only<number>((value) => typeof value === 'number')
export const boolean = only<boolean>((value) => typeof value === 'boolean')
export const free: Read<unknown> = (value) => value
export const oneOf = <const T extends string>(...values: T[]) => only<T>((value) => values.includes(value as T))

/** In milliseconds since 1970, which survives being copied and saved. */
export const date: Read<number> = (value) => {
  const isDate = typeof value === 'string' || typeof value === 'number' || value instanceof Date
  const time = isDate ? toDate(value).getTime() : Number.NaN
  if (Number.isNaN(time)) throw new Unreadable()
  return time
}

/** A field that may be absent, which gives the default, or null, which stays null. */
export const orNull =
  <T, D extends T | null | undefined = undefined>(read: Read<T>, absent?: D): Read<T | null | D> =>
  (value) =>
    value === undefined ? (absent as D) : value === null ? null : read(value)

/** A field that may be absent. Null counts as absent: servers don't always tell the two apart. */
export const absentOr =
  <T, D extends T | undefined = undefined>(read: Read<T>, absent?: D): Read<T | D> =>
  (value) =>
    value == null ? (absent as D) : read(value)

/** Uses the first reader that accepts the value. */
export const firstFit =
  <T>(first: Read<T>, ...others: Read<T>[]): Read<T> =>
  (value) => {
    const [next, ...rest] = others
    if (!next) return first(value)
    try {
      return first(value)
    } catch {
      return firstFit(next, ...rest)(value)
    }
  }

export const listOf =
  <T>(read: Read<T>): Read<T[]> =>
  (value) => {
    if (value == null) return []
    if (!Array.isArray(value)) throw new Unreadable()
    return value.map((item, at) => readAt(at, read, item))
  }

export const mapOf =
  <T>(read: Read<T>): Read<Record<string, T>> =>
  (value) => {
    if (value == null) return {}
    if (!isRecord(value)) throw new Unreadable()
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, readAt(key, read, item)]))
  }

/** Drops all other fields. */
export const record = <T extends object>(fields: { [Name in keyof T]-?: Read<T[Name]> }): Read<T> => {
  const entries = Object.entries(fields) as [string, Read<unknown>][]
  return (value) => {
    if (!isRecord(value)) throw new Unreadable()
    const result: Record<string, unknown> = {}
    for (const [name, read] of entries) {
      const field = readAt(name, read, value[name])
      if (field !== undefined) result[name] = field
    }
    return result as T
  }
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null

/**
 * A type for records that are never changed after they are read: plain objects instead of observable models, several
 * times faster. A record is accepted as a whole or not at all, in production too. Paged lists recognise repeats by the
 * field `identifierAttribute`.
 */
export function plainModel<T>(name: string, read: Read<T>, identifierAttribute?: keyof T & string) {
  const readings = new WeakMap<object, T>()
  const readOnce = (value: unknown) => {
    if (!isObject(value)) return read(value)
    if (!readings.has(value)) {
      const result = read(value)
      readings.set(value, result)
      if (isObject(result)) readings.set(result, result)
    }
    return readings.get(value) as T
  }
  const type = types.custom<unknown, T>({
    name,
    fromSnapshot: readOnce,
    toSnapshot: (value) => value,
    isTargetType: (value) => isObject(value) && readings.get(value) === value,
    getValidationMessage: (value) => {
      try {
        readOnce(value)
        return ''
      } catch (error) {
        return String(error)
      }
    },
  })
  /** `readOnce` is for values that a store takes next: it doesn't read them again. */
  return Object.assign(type, { read, readOnce, identifierAttribute })
}
