/** The best first; among equals by name. */
export const byScoreAndName =
  <Name extends string>(name: Name) =>
  (one: Scored<Name>, other: Scored<Name>) =>
    (other.score ?? 0) - (one.score ?? 0) ||
    (one[name] ?? '').toLowerCase().localeCompare((other[name] ?? '').toLowerCase())

type Scored<Name extends string> = { score: number | null } & { [Key in Name]: string | null }
