declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  import type { Context } from 'react'

  /** Whether an element stands in a text. */
  const TextAncestorContext: Context<boolean>
  export default TextAncestorContext
}

declare module 'react-native-web/dist/modules/usePressEvents' {
  import type { KeyboardEvent, MouseEvent, RefObject } from 'react'
  import type { PressableProps } from 'react-native'

  export interface PressConfig extends Pick<PressableProps, 'disabled' | 'delayLongPress' | 'onPress' | 'onLongPress'> {
    onPressStart?: PressableProps['onPressIn']
    onPressEnd?: PressableProps['onPressOut']
    onPressChange?: (isPressed: boolean) => void
  }

  /** Besides these, it answers touches. */
  export interface PressEvents {
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => void
    onClick: (event: MouseEvent<HTMLElement>) => void
    onContextMenu: (event: MouseEvent<HTMLElement>) => void
  }

  /** The config is read when an event comes. */
  export default function usePressEvents(host: RefObject<HTMLElement | null>, config: PressConfig): PressEvents
}

declare module 'react-native-web/dist/modules/useResponderEvents' {
  import type { RefObject } from 'react'

  export default function useResponderEvents(host: RefObject<HTMLElement | null>, handlers: object): void
}
