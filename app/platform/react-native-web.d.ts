declare module 'react-native-web' {
  import type { ReactElement } from 'react'

  /** Creates a DOM element that accepts native styles and props. */
  export function unstable_createElement(type: string, props: Record<string, unknown>): ReactElement
}
