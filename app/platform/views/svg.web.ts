import type * as Svgs from 'react-native-svg'

/** The browser's own elements accept the same props, but no native styles. */
const elements: unknown = {
  Circle: 'circle',
  Defs: 'defs',
  LinearGradient: 'linearGradient',
  Path: 'path',
  Stop: 'stop',
  Svg: 'svg',
}
export const { Circle, Defs, LinearGradient, Path, Stop, Svg } = elements as typeof Svgs
