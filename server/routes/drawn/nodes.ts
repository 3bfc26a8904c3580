import type { TextNode, TolvaNode, ViewNode } from 'app/api/records/server-driven-ui'

export const words = (text: string, node: TextNode = {}) =>
  ({ type: 'tolva-text', text, color: 'white', fontPreset: 'TINY_MEDIUM', numberOfLines: 1, ...node }) as const

export const column = (children: TolvaNode[], node: ViewNode = {}) =>
  ({ type: 'tolva-view', flexDirection: 'column', alignItems: 'flex-start', ...node, children }) as const

export const row = (children: TolvaNode[], node: ViewNode = {}) =>
  ({ type: 'tolva-view', alignItems: 'center', ...node, children }) as const
