import type { Ref } from 'react'
import type { View, ViewProps } from 'react-native'

/**
 * The height of a view by which others are positioned. It is known before the first paint: `onLayout` comes a few
 * frames later, and everything below would jump. Pass the props to the view.
 */
export type UseMeasuredHeight = () => [
  height: number | undefined,
  props: Pick<ViewProps, 'onLayout'> & { ref: Ref<View> },
]
