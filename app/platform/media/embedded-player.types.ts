import type { ReactNode } from 'react'

interface Props {
  /** Of a video service's player. */
  url: string
  title: string
  /** What the player posts to the page around it, once that has said that it listens. */
  onMessage: (text: string) => void
}

export interface EmbeddedPlayerModule {
  /** A video service's own player with its controls; fills its parent. */
  EmbeddedPlayer(props: Props): ReactNode
}
