/** A piece of screen that the server describes; the models that draw it know its fields and check them. */
export type ServerDrivenNode = Record<string, unknown>

export interface ServerDrivenScreenRecord {
  state?: Record<string, unknown> | null
  component?: ServerDrivenNode | null
  navigationBar?: ServerDrivenNode | null
}

/** Filter key to option label to the number that chooses the option. */
export type MatchFilters = Record<string, Record<string, number>>

export interface MatchHistoryHighlightsRecord {
  titleText?: string | null
  titleTx?: string | null
  titleTxOptions?: Record<string, unknown> | null
  highlights?: ServerDrivenNode[] | null
}
