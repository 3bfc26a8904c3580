import type { TextOrTx, TxKey } from 'app/i18n/translate'
import { deepMerge } from 'app/utils/deep-merge'
import { isRecord } from 'app/utils/is-record'
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native'

/** The style of a server-driven node: any JSON may stand there. */
export const nodeStyle = (style: unknown) =>
  (isRecord(style) ? style : undefined) as (ViewStyle & TextStyle & ImageStyle) | undefined

/** Lays defaults under a server-driven node. Null hides the node, its defaults too. */
export const withDefaults = <Node extends object>(defaults: NoInfer<Node>, node: Node | null | undefined) =>
  deepMerge(defaults, node) as Node | null

interface Words {
  text?: string | null
  tx?: string | null
  txOptions?: unknown
}

/** The words of a server-driven node. This version may lack the catalogue key: then the literal text stands. */
export const nodeWords = ({ text, tx, txOptions }: Words): TextOrTx => ({
  text,
  tx: tx as TxKey,
  txOptions: { defaultText: text ?? '', ...(isRecord(txOptions) && txOptions) },
})
