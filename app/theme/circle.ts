/** The style of a circle with that diameter. */
export const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })
