/** A server-driven component. The models that render it validate its fields. */
export type ServerDrivenNode = Record<string, unknown>

export interface ServerDrivenScreenRecord {
  state?: Record<string, unknown> | null
  component?: ServerDrivenNode | null
  navigationBar?: ServerDrivenNode | null
}

/** For each filter: option labels to option ids. */
export type MatchFilters = Record<string, Record<string, number>>

export interface MatchHistoryHighlightsRecord {
  titleText?: string | null
  titleTx?: string | null
  titleTxOptions?: Record<string, unknown> | null
  highlights?: ServerDrivenNode[] | null
}
