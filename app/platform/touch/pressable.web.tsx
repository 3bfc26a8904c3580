import { type ComponentProps, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import {
  type Pressable as RNPressable,
  type Role,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { boxStyle } from '../views/box.web'
import { htmlElement } from '../views/html-element.web'
import { reachBeyond } from './hit-slop.web'
import { followPresses, pressEvents } from './press-events.web'

/**
 * The library's own component also tracks hover and focus, with six listeners each: a post has seven pressables, and
 * all would re-render as the pointer passes over them.
 * This is a `div` with a role, since cards contain buttons, and a <button> can't contain another one. A selected button
 * gets `aria-pressed`.
 */
export function Pressable({
  accessibilityRole,
  role = accessibilityRole as Role,
  accessibilityHint,
  'aria-selected': isSelected,
  hitSlop,
  children,
  ref,
  disabled,
  focusable = true,
  delayLongPress,
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  style,
  ...props
}: ComponentProps<typeof RNPressable>) {
  const [pressed, setPressed] = useState(false)
  const [{ responder, setElement }] = useState(followPresses)
  responder.configure({
    disabled,
    delayLongPress,
    onPress,
    onLongPress,
    onPressStart: onPressIn,
    onPressEnd: onPressOut,
    onPressChange: setPressed,
  })

  const state = { pressed, hovered: false }
  const all = {
    tabIndex: disabled || !focusable ? -1 : 0,
    ...props,
    ...pressEvents,
    role,
    'aria-description': accessibilityHint,
    'aria-disabled': disabled || undefined,
    [role === 'button' ? 'aria-pressed' : 'aria-selected']: isSelected,
    ref: setElement,
    children: typeof children === 'function' ? children(state) : children,
    style: [
      disabled ? styles.disabled : styles.active,
      isControl(role) && styles.control,
      typeof style === 'function' ? style(state) : style,
    ],
  }
  const reach = hitSlop ? reachBeyond(hitSlop) : undefined
  if (ref || !isSimple(role, props))
    return <PressableView {...(all as PressableViewProps)} reach={reach} outerRef={ref} />
  const { accessibilityLabel, accessible: _, ...attributes } = all
  return htmlElement('div', {
    'aria-label': accessibilityLabel,
    ...(attributes as object),
    className: reach,
    style: [boxStyle, styles.surface, all.style],
  })
}

/** Whether to prevent text selection: users may want to copy from articles, and links are selectable in any browser. */
const isControl = (role?: Role) => !!role && role !== 'article' && role !== 'link'

const simpleRoles = ['article', 'button', 'checkbox', 'link', 'menuitem', 'option', 'radio', 'switch', 'tab']
const simpleProps = /^(aria-\w+|accessibilityLabel|accessible|testID)$/

/** Whether a plain element will do, without a `View`. */
const isSimple = (role: Role | undefined, props: object) =>
  (!role || simpleRoles.includes(role)) &&
  Object.entries(props).every(([name, value]) => value === undefined || simpleProps.test(name))

interface PressableViewProps extends Omit<ViewProps, 'role'> {
  role?: Role
  'aria-description'?: string
  ref: (element: HTMLElement | null) => void
  outerRef?: Ref<View>
  reach?: string
}

/** Sets the role and description on the element: `View` would create a <button>, and ignores descriptions. */
function PressableView({
  role,
  'aria-description': description,
  ref,
  outerRef,
  reach,
  style,
  ...props
}: PressableViewProps) {
  const view = useRef<View>(null)
  const isButton = role === 'button'
  useImperativeHandle(outerRef, () => view.current as View)
  useLayoutEffect(() => {
    ref(view.current as unknown as HTMLElement)
    return () => ref(null)
  }, [ref])
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    if (isButton) element.setAttribute('role', 'button')
    if (description) element.setAttribute('aria-description', description)
  }, [isButton, description])
  return (
    <View
      {...props}
      role={isButton ? undefined : role}
      ref={view}
      style={[reach ? ({ $$css: true, reach } as ViewStyle) : null, style]}
    />
  )
}

const styles = StyleSheet.create({
  surface: { position: 'relative', zIndex: 0 },
  active: { cursor: 'pointer', touchAction: 'manipulation' } as ViewStyle,
  control: { userSelect: 'none' }, // a double press would select its name, and what takes its place
  disabled: { pointerEvents: 'box-none' },
})
