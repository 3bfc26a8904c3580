import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'
import { unstable_createElement as createElement } from 'react-native-web'
import type { IconDrawingProps } from './icon.types'

/** As the phone's, without what it takes to be drawn there: lists show hundreds of them. */
export const IconDrawing = ({ picture, color, style, accessibilityLabel, testID }: IconDrawingProps) =>
  createElement('svg', {
    viewBox: '0 0 24 24',
    style: [styles.picture, style],
    role: 'img',
    'aria-label': accessibilityLabel,
    'aria-hidden': !accessibilityLabel,
    testID,
    children: <path d={picture?.d} fill={String(color ?? picture?.fill ?? palette.black)} fillRule="evenodd" />,
  })

// Like every view of a phone, it lies above what stands before it.
const styles = StyleSheet.create({ picture: { position: 'relative' } })
