/** Cuts a list into groups of `size`; the last may be shorter. */
export const groupArray = <T>(list: readonly T[] | null | undefined, size: number): T[][] =>
  list && size > 0
    ? Array.from({ length: Math.ceil(list.length / size) }, (_, at) => list.slice(at * size, (at + 1) * size))
    : []
