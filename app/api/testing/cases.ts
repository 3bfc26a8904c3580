import type { Http } from '../http'

/** One endpoint call: the expected request, and the result for a response. */
export interface Case {
  args?: unknown[] | ((serverUrl: string) => unknown[])
  /** "GET /path?query". */
  asks: string
  /** JSON. */
  sends?: unknown
  /** The parts in order; of a file only its type. */
  form?: Record<string, string>
  /** For endpoints that ignore the response, any record will do. */
  reply?: unknown
  /** The result's key for the whole payload, or the expected result itself. Absent: just "ok". */
  gives?: string | object
}

/** Tests a family. The types require a case for every endpoint. */
export type Cases<Family extends (http: Http) => object> = Record<keyof ReturnType<Family>, Case | Case[]>

/** The fixed current time. */
export const NOW = Date.UTC(2024, 4, 2, 10)
