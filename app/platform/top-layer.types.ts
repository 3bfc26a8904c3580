import type { ReactNode } from 'react'

interface Props {
  /** Fades in and out. */
  isVisible: boolean
  /** Going back by the device's own means. It never reaches what lies beneath. */
  onBack?: () => void
  children?: ReactNode
}

export interface TopLayerModule {
  /** Covers the whole screen with its content, above pages, sheets and every layer that showed before. */
  TopLayer(props: Props): ReactNode
}
