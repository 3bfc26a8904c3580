import { type ComponentProps, useCallback } from 'react'
import { type Insets, Pressable as RNPressable, type View } from 'react-native'

/**
 * A <button> must not hold another one, and cards hold buttons: so a button is a plain box that says what it is.
 * The browser has no hit slop; a clear box that reaches past the edges stands in for it.
 */
export function Pressable({
  accessibilityRole,
  role,
  hitSlop,
  children,
  ref,
  ...props
}: ComponentProps<typeof RNPressable>) {
  const isButton = (role ?? accessibilityRole) === 'button'
  const setNode = useCallback(
    (node: View | null) => {
      if (isButton) (node as unknown as HTMLElement | null)?.setAttribute('role', 'button')
      if (typeof ref === 'function') return ref(node)
      if (ref) ref.current = node
    },
    [ref, isButton],
  )
  const content = typeof children === 'function' ? children : () => children
  const reach = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop

  return (
    <RNPressable ref={setNode} {...props} {...(!isButton && { accessibilityRole, role })}>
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
