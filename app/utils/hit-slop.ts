/** A control's touch area beyond its bounds: one value, or top, right, bottom and left. */
export const createHitSlop = (
  ...sides: [all: number] | [top: number, right: number, bottom?: number, left?: number]
) => {
  const [top, right = 0, bottom = 0, left = 0] = sides.length === 1 ? Array<number>(4).fill(sides[0]) : sides
  return { top: top ?? 0, right, bottom, left }
}
