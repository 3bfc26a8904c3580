import { isRecord } from './is-record'

/** Merges `override` into a copy of `base`, recursively. Undefined values don't override. */
export function deepMerge<Base extends object>(base: Base, override?: object | null): Base
export function deepMerge(base: unknown, override: unknown): unknown
export function deepMerge(base: unknown, override: unknown): unknown {
  if (override === undefined) return isRecord(base) ? { ...base } : base
  if (!isRecord(base) || !isRecord(override)) return isRecord(override) ? { ...override } : override
  const changes = Object.entries(override).filter(([, value]) => value !== undefined)
  return { ...base, ...Object.fromEntries(changes.map(([key, value]) => [key, deepMerge(base[key], value)])) }
}
