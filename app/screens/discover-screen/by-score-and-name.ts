import { compareText } from 'app/utils/compare-text'

/** The best first; among equals by name. */
export const byScoreAndName =
  <Name extends string>(name: Name) =>
  (one: Scored<Name>, other: Scored<Name>) =>
    (other.score ?? 0) - (one.score ?? 0) ||
    compareText((one[name] ?? '').toLowerCase(), (other[name] ?? '').toLowerCase())

type Scored<Name extends string> = { score: number | null } & { [Key in Name]: string | null }
