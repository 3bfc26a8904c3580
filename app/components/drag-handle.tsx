import { sliderRole } from 'app/platform/inputs/slider-role'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Sortable from 'react-native-sortables'

/** Props of a `Sortable.Grid` whose items have a `DragHandle`. */
export const dragByHandle = {
  customHandle: true,
  // The handle has no other use, so dragging starts at once, however fast the finger moves.
  dragActivationDelay: 0,
  dragActivationFailOffset: Number.MAX_SAFE_INTEGER,
  activeItemScale: 1,
  inactiveItemOpacity: 1,
} as const

interface DragHandleProps {
  /** The handle's name, such as "Place of Ana". */
  accessibilityLabel: string
  /** The item's position, for screen readers. */
  placeText: string
  /** Called to move the item by one place, with an arrow key or a screen reader. */
  onStep: (by: 1 | -1) => void
  /** The item can't be moved now, e.g. while its last move is being saved. */
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const steps: Record<string, 1 | -1 | undefined> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 }

/** Moves an item of a `Sortable.Grid` by finger, mouse or keys. */
export const DragHandle = ({ accessibilityLabel, placeText, onStep, disabled, style, children }: DragHandleProps) => (
  <Sortable.Handle>
    <View
      {...sliderRole}
      tabIndex={0}
      aria-label={accessibilityLabel}
      aria-valuetext={placeText}
      aria-disabled={disabled}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? -1 : 1)}
      {...{
        onKeyDown: (event: KeyboardEvent) => {
          const by = steps[event.key]
          if (!by) return
          event.preventDefault() // it would scroll the page
          onStep(by)
        },
      }}
      style={[style, browserOnly]}
    >
      {children}
    </View>
  </Sortable.Handle>
)

/** Otherwise dragging by touch would scroll the list. */
const browserOnly: object = { cursor: 'grab', touchAction: 'none' }
