import type { ReactNode } from 'react'
import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import type { SwipeState } from './swipe-state'
import type { SwipeableCellContext } from './swipeable-cell-context'

export interface SwipeableCellProps {
  swipeableCellContext: SwipeableCellContext
  /** The row's place in its list, by which the rows know each other. Give the row a `key` of its own as well. */
  index: number
  leftHiddenItem?: ReactNode
  rightHiddenItem?: ReactNode
  /** Each change to a state makes the row take it. */
  state?: SwipeState
  openCellOnTap?: boolean
  openCellOnLongPress?: boolean
  closeCellOnTap?: boolean
  defaultOpenState?: SwipeState
  /** Lets the row be swiped away to the right; called as it leaves. */
  onLeftSwipeAway?: () => void
  /** Lets the row be swiped away to the left; called as it leaves. */
  onRightSwipeAway?: () => void
  foregroundBgColor?: ColorValue
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}
