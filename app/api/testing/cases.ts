import type { Http } from '../http'

/** One call of an endpoint: what must reach the server, and what the caller gets of its answer. */
export interface Case {
  args?: unknown[] | ((serverUrl: string) => unknown[])
  /** "GET /path?query". */
  asks: string
  /** JSON. */
  sends?: unknown
  /** The parts in their order; of a file its type. */
  form?: Record<string, string>
  /** When it doesn't matter what the server answers, any record will do. */
  reply?: unknown
  /** Under which name the whole answer is handed on, or the result itself. Nothing: "ok" alone. */
  gives?: string | object
}

/** A family's test: every endpoint has its case, or this doesn't compile. */
export type Cases<Family extends (http: Http) => object> = Record<keyof ReturnType<Family>, Case | Case[]>

/** The cases' present. */
export const NOW = Date.UTC(2024, 4, 2, 10)
