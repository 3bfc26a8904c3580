import { useLayoutEffect, useRef, useState } from 'react'
import type { View } from 'react-native'
import type { UseMeasuredHeight } from './measured-height.types'

export const useMeasuredHeight: UseMeasuredHeight = () => {
  const ref = useRef<View>(null)
  const [height, setHeight] = useState<number>()
  useLayoutEffect(() => setHeight(ref.current?.getBoundingClientRect().height))
  return [height, { ref, onLayout: ({ nativeEvent }) => setHeight(nativeEvent.layout.height) }]
}
