import type { Ref } from 'react'
import type { View, ViewProps } from 'react-native'

/**
 * The height of a view, for what is placed by it: known before the first paint, where `onLayout` comes a few frames
 * later and everything below would jump. The props go to the view.
 */
export type UseMeasuredHeight = () => [
  height: number | undefined,
  props: Pick<ViewProps, 'onLayout'> & { ref: Ref<View> },
]
