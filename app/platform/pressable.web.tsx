import { type ComponentProps, type KeyboardEvent, useCallback } from 'react'
import { type Insets, Pressable as RNPressable, type Role, type View } from 'react-native'

/** Roles that the space bar activates. The library supports it for buttons only, and would scroll the page. */
const WORKED_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab']

const answerSpace = (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== ' ' || event.target !== event.currentTarget) return
  event.preventDefault()
  if (!event.repeat) event.currentTarget.click()
}

/**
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
  ...props
}: ComponentProps<typeof RNPressable>) {
  const isButton = role === 'button'
  const setNode = useCallback(
    (node: View | null) => {
      const element = node as unknown as HTMLElement | null
      if (isButton) element?.setAttribute('role', 'button')
      if (accessibilityHint) element?.setAttribute('aria-description', accessibilityHint)
      if (typeof ref === 'function') return ref(node)
      if (ref) ref.current = node
    },
    [ref, isButton, accessibilityHint],
  )
  const kind = isButton ? { 'aria-pressed': isSelected } : { role, 'aria-selected': isSelected }
  const content = typeof children === 'function' ? children : () => children
  const reach = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop

  return (
    <RNPressable
      ref={setNode}
      {...props}
      {...kind}
      {...(WORKED_BY_SPACE.includes(role ?? '') && { onKeyDown: answerSpace })}
    >
      {(state) => (
        <>
          {reach ? <div aria-hidden style={outwards(reach)} /> : null}
          {content(state)}
        </>
      )}
    </RNPressable>
  )
}

const outwards = ({ top = 0, right = 0, bottom = 0, left = 0 }: Insets) => ({
  position: 'absolute' as const,
  top: -top,
  right: -right,
  bottom: -bottom,
  left: -left,
})
