import { LONGEST } from 'app/api/records/limits'
import { withoutDirectionMarks } from 'app/utils/text'
import type { Context } from 'hono'
import { refuse } from './create-router'

/** Takes a value out of a request's body, or refuses it. */
type Reader<Value> = (given: unknown) => Value
type Fields = Record<string, Reader<unknown>>

/** `const { userIds } = await readBody(c, { userIds: listOf(text) })`, of JSON or a form. Drops all other fields. */
export const readBody = <Known extends Fields>(c: Context, fields: Known) => readWhole(c, record(fields))

/** Like `readBody`, but with any reader: for lists, dictionaries and predefined records. */
export async function readWhole<Value>({ req }: Context, read: Reader<Value>): Promise<Value> {
  const isForm = /^(multipart|application\/x-www)/.test(req.header('content-type') ?? '')
  const given = await (isForm ? req.parseBody() : req.json()).catch(() => undefined)
  return read(given)
}

const wrongType = () => refuse(400, 'BadRequest')

const only =
  <Value>(fits: (given: unknown) => given is Value): Reader<Value> =>
  (given) => {
    if (!fits(given)) throw wrongType()
    return given
  }

/** The text exactly as sent, since mentions and links refer to positions in it. */
export const rawTextUpTo = (longest: number) =>
  only((given): given is string => typeof given === 'string' && given.length <= longest)
export const textUpTo = (longest: number) => {
  const read = rawTextUpTo(longest)
  return (given: unknown) => withoutDirectionMarks(read(given))
}
export const text = textUpTo(LONGEST.text)
export const number = only((given): given is number => Number.isFinite(given))
export const file = only((given): given is File => given instanceof File)

export const oneOf = <Value extends string>(known: readonly Value[]) =>
  only((given): given is Value => known.includes(given as Value))

/** Forms send it as a text, and some apps as a number. */
export const flag: Reader<boolean> = (given) => {
  const isSet = [true, 1, 'true', '1'].includes(given as string)
  if (!isSet && ![false, 0, 'false', '0'].includes(given as string)) throw wrongType()
  return isSet
}

/** For values that are checked elsewhere. */
export const anything: Reader<unknown> = (given) => given

export const optional =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  (given) =>
    given === undefined || given === null ? undefined : read(given)

const isRecord = (given: unknown): given is Record<string, unknown> =>
  typeof given === 'object' && given !== null && !Array.isArray(given)

export const record =
  <Known extends Fields>(fields: Known): Reader<{ [Name in keyof Known]: ReturnType<Known[Name]> }> =>
  (given) => {
    if (!isRecord(given)) throw wrongType()
    const entries = Object.entries(fields).map(([name, read]) => [name, read(given[name])])
    return Object.fromEntries(entries)
  }

/** A record whose fields may have any names. */
export const dictionaryOf =
  <Value>(read: Reader<Value>): Reader<Record<string, Value>> =>
  (given) => {
    if (!isRecord(given)) throw wrongType()
    return Object.fromEntries(Object.entries(given).map(([name, value]) => [name, read(value)]))
  }

export const listOf =
  <Value>(read: Reader<Value>): Reader<Value[]> =>
  (given) => {
    if (!Array.isArray(given)) throw wrongType()
    return given.map(read)
  }

export type Phone = ReturnType<typeof phone>
export const phone = record({ phone_country_code: text, phone_number: text })
