/** In UTF-16 units; `end` is exclusive. */
export interface TextRange {
  start: number
  end: number
}

/** A mention or a link within a text. */
export type TextEntityRecord =
  | { type: 'user'; range: TextRange; data: { user_id?: string | null } }
  | { type: 'link'; range: TextRange; data: { url?: string | null } }
