import { en } from './en'

type Catalogue = typeof en

/** The full key of a text: section, a point, key. */
export type TxKey = { [Section in keyof Catalogue]: `${Section}.${keyof Catalogue[Section] & string}` }[keyof Catalogue]

export type TxOptions = Record<string, unknown> & {
  /** The key whose text stands in when `key` is not found. */
  defaultTx?: TxKey
  defaultText?: string
}

const find = (key: string): string | undefined => {
  const [section = '', name = ''] = key.split('.')
  return (en as Record<string, Record<string, string>>)[section]?.[name]
}

/** The text of a key with its values in place of the "{{names}}"; null without a key. */
export function translate(key: TxKey, options?: TxOptions): string
export function translate(key: TxKey | null | undefined | '', options?: TxOptions): string | null
export function translate(key: TxKey | null | undefined | '', { defaultTx, defaultText, ...values }: TxOptions = {}) {
  if (!key) return null
  const text = find(key) ?? (defaultTx && find(defaultTx)) ?? defaultText ?? `[missing "${key}"]`
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? `[missing ${name}]`))
}
