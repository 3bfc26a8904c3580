import type { ReactNode } from 'react'

interface Props {
  /** Address of a video service's embedded player. */
  url: string
  title: string
  /** Receives the player's messages, which it sends once the page around it has posted "listening". */
  onMessage: (text: string) => void
}

export interface EmbeddedPlayerModule {
  /** A video service's own player with its controls; fills its parent. */
  EmbeddedPlayer(props: Props): ReactNode
}
