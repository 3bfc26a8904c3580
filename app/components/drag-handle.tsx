import { sliderRole } from 'app/platform/inputs/slider-role'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Sortable from 'react-native-sortables'

/** Props of a `Sortable.Grid` whose items have a `DragHandle`. */
export const dragByHandle = {
  customHandle: true,
  // The handle has no other use: drag at once, however quickly it is pulled.
  dragActivationDelay: 0,
  dragActivationFailOffset: Number.MAX_SAFE_INTEGER,
  activeItemScale: 1,
  inactiveItemOpacity: 1,
} as const

interface DragHandleProps {
  /** What is moved. */
  accessibilityLabel: string
  /** Where it stands, for screen readers. */
  placeText: string
  /** By arrow key or screen reader: one place back or on. */
  onStep: (by: 1 | -1) => void
  /** It can't be moved at present, as while its last move is saved. */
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

/** Without it a finger's drag would scroll the list. */
const browserOnly: object = { cursor: 'grab', touchAction: 'none' }
