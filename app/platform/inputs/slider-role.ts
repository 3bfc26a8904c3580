import type { ViewProps } from 'react-native'
import { IS_IOS } from '../constants'

/** Of a view that is moved step by step. iOS takes no notice of "slider", nor of a view that isn't `accessible`. */
export const sliderRole: ViewProps = IS_IOS ? { accessible: true, accessibilityRole: 'adjustable' } : { role: 'slider' }
