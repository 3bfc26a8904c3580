declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  import type { Context } from 'react'

  /** Whether an element is inside a text. */
  const TextAncestorContext: Context<boolean>
  export default TextAncestorContext
}

declare module 'react-native-web/dist/modules/usePressEvents/PressResponder' {
  import type { KeyboardEvent, MouseEvent } from 'react'
  import type { GestureResponderEvent, PressableProps } from 'react-native'

  export interface PressConfig extends Pick<PressableProps, 'disabled' | 'delayLongPress' | 'onPress' | 'onLongPress'> {
    onPressStart?: PressableProps['onPressIn']
    onPressEnd?: PressableProps['onPressOut']
    onPressChange?: (isPressed: boolean) => void
  }

  /** The object also contains handlers that follow a touch. */
  export interface PressEvents {
    onStartShouldSetResponder: (event: GestureResponderEvent) => boolean
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => void
    onClick: (event: MouseEvent<HTMLElement>) => void
    onContextMenu: (event: MouseEvent<HTMLElement>) => void
  }

  export default class PressResponder {
    constructor(config: PressConfig)
    /** Takes effect with the next event. */
    configure(config: PressConfig): void
    getEventHandlers(): PressEvents
    /** Ends its timers. */
    reset(): void
  }
}

declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem' {
  /** Works once per page: further calls do nothing. */
  export function attachListeners(): void
  /** @param id any value that is unique to the element */
  export function addNode(id: unknown, element: HTMLElement, handlers: object): void
  export function removeNode(id: unknown): void
}
