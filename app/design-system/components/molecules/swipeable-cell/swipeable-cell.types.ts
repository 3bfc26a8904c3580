import type { ReactNode } from 'react'
import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import type { SwipeState } from './swipe-state'
import type { SwipeableCellContext } from './swipeable-cell-context'

/** A function can omit expensive parts until the row is touched, but the width must stay the same. */
type HiddenItem = ReactNode | ((isTouched: boolean) => ReactNode)

export interface SwipeableCellProps {
  swipeableCellContext: SwipeableCellContext
  /** The row's index, by which the rows identify each other. Set a React `key` as well. */
  index: number
  leftHiddenItem?: HiddenItem
  rightHiddenItem?: HiddenItem
  /** The row animates to the state on every change. */
  state?: SwipeState
  openCellOnTap?: boolean
  openCellOnLongPress?: boolean
  closeCellOnTap?: boolean
  defaultOpenState?: SwipeState
  /** Enables dismissing by a swipe to the right; called as the row leaves. */
  onLeftSwipeAway?: () => void
  /** Enables dismissing by a swipe to the left; called as the row leaves. */
  onRightSwipeAway?: () => void
  foregroundBgColor?: ColorValue
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}
