import { usePulse } from 'app/utils/use-pulse'
import Animated from 'react-native-reanimated'
import { styles } from './code-field.styles'

/** Blinks in the next cell to fill. */
export const Cursor = () => <Animated.View style={[styles.cursor, usePulse(0, 500)]} />
