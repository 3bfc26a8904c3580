/** An affine transform from a view's coordinates to outer ones: x' = a·x + c·y + e, y' = b·x + d·y + f. */
export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number]
export type Point = readonly [x: number, y: number]

export const move = (x: number, y: number): Matrix => [1, 0, 0, 1, x, y]
/** Combines transforms; the last one is applied first. */
export const join = (...[first = move(0, 0), ...rest]: Matrix[]): Matrix =>
  rest.reduce(
    ([a, b, c, d, e, f], [g, h, i, j, k, l]) => [
      a * g + c * h,
      b * g + d * h,
      a * i + c * j,
      b * i + d * j,
      a * k + c * l + e,
      b * k + d * l + f,
    ],
    first,
  )
export const apply = ([a, b, c, d, e, f]: Matrix, [x, y]: Point): Point => [a * x + c * y + e, b * x + d * y + f]

/** Undefined if the transform collapses the view to a line. */
export function invert([a, b, c, d, e, f]: Matrix): Matrix | undefined {
  const area = a * d - b * c
  if (Math.abs(area) < 1e-9) return
  return [d / area, -b / area, -c / area, a / area, (c * f - d * e) / area, (b * e - a * f) / area]
}

const length = (value: unknown, whole: number) =>
  String(value).endsWith('%') ? (Number.parseFloat(String(value)) / 100) * whole : Number(value)
const radians = (value: unknown) =>
  String(value).endsWith('deg') ? (Number.parseFloat(String(value)) * Math.PI) / 180 : Number.parseFloat(String(value))
const rotate = (value: unknown): Matrix => {
  const [cos, sin] = [Math.cos(radians(value)), Math.sin(radians(value))]
  return [cos, sin, -sin, cos, 0, 0]
}

const kinds: Record<string, (value: unknown, width: number, height: number) => Matrix> = {
  translateX: (value, width) => move(length(value, width), 0),
  translateY: (value, _, height) => move(0, length(value, height)),
  translate: (value, width, height) => {
    const [x, y = 0] = [value].flat()
    return move(length(x, width), length(y, height))
  },
  scale: (value) => [Number(value), 0, 0, Number(value), 0, 0],
  scaleX: (value) => [Number(value), 0, 0, 1, 0, 0],
  scaleY: (value) => [1, 0, 0, Number(value), 0, 0],
  rotate,
  rotateZ: rotate,
}

/** The matrix of a `transform` style, around the centre of a view of this size. */
export function matrixOf(transform: unknown, width: number, height: number): Matrix {
  if (!Array.isArray(transform) || !transform.length) return move(0, 0)
  const steps = transform.flatMap((one: object) => Object.entries(one))
  const inner = steps.map(([kind, value]) => kinds[kind]?.(value, width, height) ?? move(0, 0))
  return join(move(width / 2, height / 2), ...inner, move(-width / 2, -height / 2))
}
