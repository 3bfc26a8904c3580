declare module 'react-native-web' {
  import type { ReactElement } from 'react'

  /** Creates a DOM element that accepts native styles and props. */
  export function unstable_createElement(type: string, props: Record<string, unknown>): ReactElement
}

declare module 'react-native-web/dist/modules/usePressEvents' {
  import type { KeyboardEvent, RefObject } from 'react'
  import type { PressableProps } from 'react-native'

  export interface PressConfig extends Pick<PressableProps, 'disabled' | 'delayLongPress' | 'onPress' | 'onLongPress'> {
    onPressStart?: PressableProps['onPressIn']
    onPressEnd?: PressableProps['onPressOut']
    onPressChange?: (isPressed: boolean) => void
  }

  /** The config is read when an event comes. */
  export default function usePressEvents(
    host: RefObject<HTMLElement | null>,
    config: PressConfig,
  ): { onKeyDown: (event: KeyboardEvent<HTMLElement>) => void }
}
