import type { TextOrTx, TxKey } from 'app/i18n/translate'
import { deepMerge } from 'app/utils/deep-merge'
import { isRecord } from 'app/utils/is-record'
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native'

/** The style of a server-driven node. The server may send any JSON, so only objects are used. */
export const nodeStyle = (style: unknown) =>
  (isRecord(style) ? style : undefined) as (ViewStyle & TextStyle & ImageStyle) | undefined

/** Adds defaults to a server-driven node. Null stays null, which hides the node. */
export const withDefaults = <Node extends object>(defaults: NoInfer<Node>, node: Node | null | undefined) =>
  deepMerge(defaults, node) as Node | null

interface Words {
  text?: string | null
  tx?: string | null
  txOptions?: unknown
}

/** The text of a server-driven node. If this version of the app lacks the key in `tx`, `text` is shown. */
export const nodeWords = ({ text, tx, txOptions }: Words): TextOrTx => ({
  text,
  tx: tx as TxKey,
  txOptions: { defaultText: text ?? '', ...(isRecord(txOptions) && txOptions) },
})
