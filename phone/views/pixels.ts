/** Pixels per point. */
export const SCALE = 3

/** Rounds up to whole pixels. */
export const roundUp = (points: number) => Math.ceil(points * SCALE - 0.001) / SCALE
