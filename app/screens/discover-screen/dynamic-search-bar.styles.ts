import {
  NAVBAR_ACCESSORY_MARGIN,
  NAVBAR_MAIN_CONTAINER_HEIGHT,
  NAVBAR_MAIN_CONTAINER_PADDING_BOTTOM,
  TOTAL_NAVIGATION_BAR_HEIGHT,
} from 'app/design-system/components/molecules/navigation-bar'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { getStyleForFontPreset } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

/** How long the field takes to widen. */
export const SLIDE_MILLIS = 300
const sliding = (...transitionProperty: ('width' | 'opacity' | 'flexGrow')[]) =>
  ({ transitionProperty, transitionDuration: SLIDE_MILLIS }) as object

/** Width of the controls on each side of the closed field. */
const SIDE_WIDTH = moderateScale(60)

const ICON_MARGIN = moderateScale(15)
const ICON_SIZE = moderateScale(16)
const TEXT_GAP = moderateScale(5)
const CLEAR_WIDTH = moderateScale(28)

export const styles = StyleSheet.create({
  bar: { height: TOTAL_NAVIGATION_BAR_HEIGHT, justifyContent: 'flex-end', backgroundColor: palette.navBG },
  /** The field takes its place, but screen readers need to know the page. */
  name: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
  row: {
    flexDirection: 'row',
    height: NAVBAR_MAIN_CONTAINER_HEIGHT,
    marginBottom: NAVBAR_MAIN_CONTAINER_PADDING_BOTTOM,
  },
  left: { width: SIDE_WIDTH, opacity: 1, ...sliding('width', 'opacity') },
  leftAway: { width: moderateScale(16), opacity: 0 },
  leftControl: { position: 'absolute', top: 0, bottom: 0, left: NAVBAR_ACCESSORY_MARGIN, justifyContent: 'center' },
  right: { width: SIDE_WIDTH, ...sliding('width') },
  /** For "Cancel". */
  rightWide: { width: moderateScale(76) },
  rightControl: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: NAVBAR_ACCESSORY_MARGIN,
    justifyContent: 'center',
    opacity: 1,
    ...sliding('opacity'),
  },
  away: { opacity: 0 },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1, borderRadius: 8, backgroundColor: palette.passiveGrey },
  /** Marks the field focused by Tab: its caret is hidden until it opens. */
  passed: { outlineStyle: 'solid', outlineWidth: 2, outlineColor: palette.tolvaBlue },
  text: {
    ...getStyleForFontPreset('BODY_BOOK'),
    height: '100%',
    paddingLeft: ICON_MARGIN + ICON_SIZE + TEXT_GAP,
    paddingRight: CLEAR_WIDTH,
  },
  hidden: { opacity: 0 },
  placeholder: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: ICON_MARGIN,
    pointerEvents: 'none',
  },
  /** A spacer that centres the text. As it collapses, the text slides to the left. */
  beforeText: { flexGrow: 1, ...sliding('flexGrow') },
  noRoom: { flexGrow: 0 },
  placeholderText: { flexShrink: 1, marginLeft: TEXT_GAP },
  afterText: { flexGrow: 1 },
  clear: { position: 'absolute', top: 0, bottom: 0, right: 6, justifyContent: 'center' },
})
