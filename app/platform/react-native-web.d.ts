declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  import type { Context } from 'react'

  /** Whether an element stands in a text. */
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

  /** Besides these, it follows the touch. */
  export interface PressEvents {
    onStartShouldSetResponder: (event: GestureResponderEvent) => boolean
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => void
    onClick: (event: MouseEvent<HTMLElement>) => void
    onContextMenu: (event: MouseEvent<HTMLElement>) => void
  }

  export default class PressResponder {
    constructor(config: PressConfig)
    /** Read when an event comes. */
    configure(config: PressConfig): void
    getEventHandlers(): PressEvents
    /** Ends its timers. */
    reset(): void
  }
}

declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem' {
  /** Once for the whole page. */
  export function attachListeners(): void
  /** @param id anything that is the element's alone */
  export function addNode(id: unknown, element: HTMLElement, handlers: object): void
  export function removeNode(id: unknown): void
}
