import { htmlElement } from 'app/platform/views/html-element.web'
import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'
import type { IconDrawingProps } from './icon.types'

/** A plain `svg` element, cheaper than the phone's component: lists show hundreds of icons. */
export const IconDrawing = ({ picture, color, style, accessibilityLabel, testID }: IconDrawingProps) =>
  htmlElement('svg', {
    viewBox: '0 0 24 24',
    style: [styles.picture, style],
    role: 'img',
    'aria-label': accessibilityLabel,
    'aria-hidden': !accessibilityLabel,
    testID,
    children: <path d={picture?.d} fill={String(color ?? picture?.fill ?? palette.black)} fillRule="evenodd" />,
  })

// Positioned like every view on a phone, so that it is painted above earlier siblings.
const styles = StyleSheet.create({ picture: { position: 'relative', overflow: 'visible' } })
