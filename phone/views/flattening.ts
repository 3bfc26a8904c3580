import type { Platform } from '../packages'
import { isScrollView, type View } from './view'

const touchEvent = /^on(Click|Touch|Pointer|Responder|(Start|Move)ShouldSet|ShouldBlock|(Got|Lost)Pointer)/
const isColor = (color: unknown) => typeof color === 'number' && color >>> 24 !== 0
const isPlain = ({ name }: View) => /^(RCTView|RCTScrollContentView|AndroidHorizontalScrollContentView)$/.test(name)

export const clips = (view: View) => isScrollView(view) || /^(hidden|scroll)$/.test(String(view.props.overflow))

/** Whether the native view contains its children. Otherwise they are flattened into an ancestor. */
export const holdsChildren = (view: View, platform: Platform) => {
  const { props } = view
  return (
    !isPlain(view) ||
    clips(view) ||
    props.collapsable === false ||
    /^(box-only|none)$/.test(String(props.pointerEvents)) ||
    (props.opacity ?? 1) !== 1 ||
    (props.importantForAccessibility ?? 'auto') !== 'auto' ||
    (props.zIndex != null && props.position !== 'static') ||
    (Array.isArray(props.transform) && props.transform.length > 0) ||
    Boolean(props.nativeID || props.accessible || props.accessibilityElementsHidden || props.removeClippedSubviews) ||
    isColor(props.shadowColor) ||
    (platform === 'android' && Boolean(props.elevation)) ||
    Object.keys(props).some((name) => touchEvent.test(name) && props[name])
  )
}

/** Whether the view exists natively: views that only affect the layout don't. */
export const isNative = (view: View, platform: Platform) =>
  holdsChildren(view, platform) ||
  isColor(view.props.backgroundColor) ||
  Boolean(view.props.testID || view.props.boxShadow) ||
  Object.keys(view.props).some((name) => /^border\w*Width$/.test(name)) ||
  (platform === 'android' && Boolean(view.props.focusable || view.props.nativeBackgroundAndroid))
