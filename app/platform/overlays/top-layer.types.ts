import type { ReactNode } from 'react'

interface Props {
  /** Fades in and out. */
  isVisible: boolean
  /** The device's back action; it never reaches the page beneath. */
  onBack?: () => void
  /** Name for screen readers. Only needed without text: the default is the heading, or else the first words. */
  label?: string
  children?: ReactNode
}

export interface TopLayerModule {
  /** A full-screen layer above pages, sheets and earlier layers. */
  TopLayer(props: Props): ReactNode
}
