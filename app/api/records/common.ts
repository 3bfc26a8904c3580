/** An ISO date or milliseconds since 1970. */
export type ServerDate = string | number | null

export interface Pagination {
  isEndOfFeed?: boolean | null
  totalCount?: number | null
}

export interface Page<Item> {
  content: Item[]
  pagination: Pagination
}

export interface PageRequest {
  limit?: number
  offset?: number
}
