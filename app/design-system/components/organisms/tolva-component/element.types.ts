import type { TolvaNode } from 'app/api/records/server-driven-ui'
import type { ReactNode } from 'react'

/** Renders a nested node. Elements receive it as a prop, because importing it would be circular. */
export type DrawNode = (node: TolvaNode, key?: number) => ReactNode

export interface ElementProps<Node> {
  data: Node
  draw: DrawNode
}
