import type { ReactNode } from 'react'

interface Props {
  /** Fades in and out. */
  isVisible: boolean
  /** The device's back action; it never reaches the page beneath. */
  onBack?: () => void
  /** Its name for screen readers, where it has no words: else these begin with it. */
  label?: string
  children?: ReactNode
}

export interface TopLayerModule {
  /** A full-screen layer above pages, sheets and earlier layers. */
  TopLayer(props: Props): ReactNode
}
