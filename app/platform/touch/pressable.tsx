import { type ComponentProps, createContext, use, useCallback, useLayoutEffect, useState } from 'react'
import { type GestureResponderEvent, Pressable as NativePressable } from 'react-native'
import { MoreAction, offerMore } from '../accessibility/more-action'
import { IS_IOS } from '../constants'

/** Tells the outer pressable that it contains another one, until the returned function is called. */
const EnterOuter = createContext<(() => () => void) | null>(null)

/**
 * On iOS, an accessible pressable is a single element: screen readers can't reach the buttons inside. So the outer one
 * isn't accessible itself: its texts are read one by one, and a double tap on them still presses it.
 * Screen readers also offer the long press as an action.
 */
export function Pressable({ accessible = true, ...props }: ComponentProps<typeof NativePressable>) {
  const enterOuter = use(EnterOuter)
  const [held, setHeld] = useState(0)
  const enter = useCallback(() => {
    setHeld((others) => others + 1)
    return () => setHeld((others) => others - 1)
  }, [])
  const isControl = Boolean(props.accessibilityRole || props.role || props.onPress)
  const isInner = IS_IOS && accessible && isControl && !props['aria-hidden']
  useLayoutEffect(() => (isInner ? enterOuter?.() : undefined), [isInner, enterOuter])

  const showMore = use(MoreAction)
  const { onLongPress } = props
  const more = onLongPress ? () => onLongPress({} as GestureResponderEvent) : showMore
  return (
    <EnterOuter value={accessible ? enter : enterOuter}>
      <NativePressable {...(more && offerMore(more))} {...props} accessible={accessible && !held} />
    </EnterOuter>
  )
}
