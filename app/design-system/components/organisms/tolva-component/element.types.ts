import type { TolvaNode } from 'app/api/records/server-driven-ui'
import type { ReactNode } from 'react'

/** Draws a node within another. Elements are handed it: what draws all of them can't be imported by each. */
export type DrawNode = (node: TolvaNode, key?: number) => ReactNode

export interface ElementProps<Node> {
  data: Node
  draw: DrawNode
}
