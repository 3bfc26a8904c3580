import { type ComponentProps, type KeyboardEvent, type RefObject, useCallback, useRef, useState } from 'react'
import {
  type Insets,
  type Pressable as RNPressable,
  type Role,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import usePressEvents, { type PressConfig, type PressEvents } from 'react-native-web/dist/modules/usePressEvents'
import useResponderEvents from 'react-native-web/dist/modules/useResponderEvents'
import { boxStyle } from './box.web'
import { htmlElement } from './html-element'

/** Roles that the space bar activates. The library supports it for buttons only, and would scroll the page. */
const WORKED_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab']

const answerSpace = (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== ' ' || event.target !== event.currentTarget) return
  event.preventDefault()
  if (!event.repeat) event.currentTarget.click()
}

/**
 * The library's own component also follows the mouse and the focus, with six listeners each: a post has seven of these,
 * and all would be rendered again as the pointer passes over them.
 * A <button> can't contain another one, and cards contain buttons: so this is a `div` with a role. A selected button
 * is "pressed" there.
 * The browser has no hit slop: a transparent, larger box replaces it.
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
  const [config] = useState<PressConfig>({ onPressChange: setPressed })
  Object.assign(config, {
    disabled,
    delayLongPress,
    onPress,
    onLongPress,
    onPressStart: onPressIn,
    onPressEnd: onPressOut,
  })
  const host = useRef<HTMLElement>(null)
  const events = usePressEvents(host, config)

  const isButton = role === 'button'
  const setNode = useCallback(
    (node: View | null) => {
      const element = node as unknown as HTMLElement | null
      host.current = element
      if (isButton) element?.setAttribute('role', 'button')
      if (accessibilityHint) element?.setAttribute('aria-description', accessibilityHint)
      if (typeof ref === 'function') return ref(node)
      if (ref) ref.current = node
    },
    [ref, isButton, accessibilityHint],
  )
  const state = { pressed, hovered: false }
  const content = typeof children === 'function' ? children(state) : children
  const reach = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop
  const keyDown = (event: KeyboardEvent<HTMLElement>) => {
    events.onKeyDown(event)
    if (WORKED_BY_SPACE.includes(role ?? '')) answerSpace(event)
  }

  const all = {
    tabIndex: disabled || !focusable ? -1 : 0,
    ...props,
    ...(isButton ? { 'aria-pressed': isSelected } : { role, 'aria-selected': isSelected }),
    'aria-disabled': disabled || undefined,
    ref: setNode,
    style: [disabled ? styles.disabled : styles.active, typeof style === 'function' ? style(state) : style],
    children: (
      <>
        {reach ? <div aria-hidden style={outwards(reach)} /> : null}
        {content}
      </>
    ),
  }
  return ref || !isSimple(role, props) ? (
    <View {...(all as ViewProps)} {...events} {...{ onKeyDown: keyDown }} />
  ) : (
    <Surface {...all} {...{ host, events, keyDown }} />
  )
}

const simpleRoles = ['article', 'button', 'checkbox', 'link', 'menuitem', 'option', 'radio', 'switch', 'tab']
const simpleProps = /^(aria-\w+|accessibilityLabel|accessible|testID)$/

const isSimple = (role: Role | undefined, props: object) =>
  (!role || simpleRoles.includes(role)) &&
  Object.entries(props).every(([name, value]) => value === undefined || simpleProps.test(name))

interface SurfaceProps {
  host: RefObject<HTMLElement | null>
  events: PressEvents
  keyDown: (event: KeyboardEvent<HTMLElement>) => void
  accessibilityLabel?: string
  accessible?: boolean
  style: unknown
}

/** `View` with nothing but its answers to touches. */
function Surface({ host, events, keyDown, accessibilityLabel, accessible: _, style, ...attributes }: SurfaceProps) {
  useResponderEvents(host, events)
  return htmlElement('div', {
    'aria-label': accessibilityLabel,
    ...attributes,
    onClick: events.onClick,
    onContextMenu: events.onContextMenu,
    onKeyDown: keyDown,
    style: [boxStyle, styles.surface, style],
  })
}

const outwards = ({ top = 0, right = 0, bottom = 0, left = 0 }: Insets) => ({
  position: 'absolute' as const,
  top: -top,
  right: -right,
  bottom: -bottom,
  left: -left,
})

const styles = StyleSheet.create({
  surface: { position: 'relative', zIndex: 0 },
  active: { cursor: 'pointer', touchAction: 'manipulation' } as ViewStyle,
  disabled: { pointerEvents: 'box-none' },
})
