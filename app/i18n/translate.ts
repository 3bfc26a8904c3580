import { findText } from './catalogue'
import type { en } from './en'

type Catalogue = typeof en
type Section = keyof Catalogue

/** The full key of a text: section, a point, key. */
export type TxKey = { [S in Section]: `${S}.${keyof Catalogue[S] & string}` }[Section]

/** A key that has a second text, the key with "Plural" after it, for every count but one. */
type PluralTxKey = { [Key in TxKey]: `${Key}Plural` extends TxKey ? Key : never }[TxKey]

export type TxOptions = Record<string, unknown> & {
  /** The key whose text stands in when the key is not found. */
  defaultTx?: TxKey
  defaultText?: string
}

/** The text of a key with its values in place of the "{{names}}"; null without a key. */
export function translate(key: TxKey, options?: TxOptions): string
export function translate(key: TxKey | null | undefined | '', options?: TxOptions): string | null
export function translate(key: TxKey | null | undefined | '', { defaultTx, defaultText, ...values }: TxOptions = {}) {
  if (!key) return null
  const text = findText(key) ?? (defaultTx && findText(defaultTx)) ?? defaultText ?? `[missing "${key}"]`
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? `[missing "${name}"]`))
}

/** "1 Mutual Friend", "2 Mutual Friends": `count` chooses between the key and its plural. */
export const translatePlural = (key: PluralTxKey, options: TxOptions & { count: number | null | undefined }) =>
  translate(options.count === 1 ? key : (`${key}Plural` as TxKey), { ...options, count: options.count ?? 0 })

export type TextOrTx = { text?: string | null; tx?: TxKey | '' | null; txOptions?: TxOptions }

/** What a component shows that takes either a literal text or a key; the key wins. */
export const txOrTextToText = (pair: TextOrTx) => translate(pair.tx, pair.txOptions) ?? pair.text ?? ''

/**
 * A key formed from a value that only the running app knows: txKey(`reportSheet.${category}`).
 * Where no text may have been written for the value, give `translate` a `defaultTx`.
 */
export const txKey = (key: `${Section}.${string}`) => key as TxKey
