import { findText } from './catalogue'
import type { en } from './en'

type Catalogue = typeof en
type Section = keyof Catalogue

/** A catalogue key: "section.key". */
export type TxKey = { [S in Section]: `${S}.${keyof Catalogue[S] & string}` }[Section]

/** A key with a plural: a second key with the suffix "Plural", for every count but 1. */
type PluralTxKey = { [Key in TxKey]: `${Key}Plural` extends TxKey ? Key : never }[TxKey]

export type TxOptions = Record<string, unknown> & {
  /** Fallback key when `tx` isn't found. */
  defaultTx?: TxKey
  defaultText?: string
}

/** Translates a key and inserts its "{{values}}"; null without a key. */
export function translate(key: TxKey, options?: TxOptions): string
export function translate(key: TxKey | null | undefined | '', options?: TxOptions): string | null
export function translate(key: TxKey | null | undefined | '', { defaultTx, defaultText, ...values }: TxOptions = {}) {
  if (!key) return null
  const text = findText(key) ?? (defaultTx && findText(defaultTx)) ?? defaultText ?? `[missing "${key}"]`
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? `[missing "${name}"]`))
}

/** Picks singular or plural by `count`: "1 Mutual Friend", "2 Mutual Friends". */
export const translatePlural = (key: PluralTxKey, options: TxOptions & { count: number | null | undefined }) =>
  translate(options.count === 1 ? key : (`${key}Plural` as TxKey), { ...options, count: options.count ?? 0 })

export type TextOrTx = { text?: string | null; tx?: TxKey | '' | null; txOptions?: TxOptions }

/** A literal text or a key; the key wins. */
export const txOrTextToText = (pair: TextOrTx) => translate(pair.tx, pair.txOptions) ?? pair.text ?? ''

/**
 * Builds a key from a runtime value: txKey(`reportSheet.${category}`).
 * If the text may be missing, give `translate` a `defaultTx`.
 */
export const txKey = (key: `${Section}.${string}`) => key as TxKey
