import type { ViewProps } from 'react-native'
import { IS_IOS } from '../constants'

/** For views that are adjusted in steps. iOS ignores the role "slider", and views that aren't `accessible`. */
export const sliderRole: ViewProps = IS_IOS ? { accessible: true, accessibilityRole: 'adjustable' } : { role: 'slider' }
