import type { ViewNode } from 'app/api/records/server-driven-ui'
import { Box } from 'app/platform/views/box'
import { sharedStyle } from 'app/theme/shared-style'
import { StyleSheet } from 'react-native'
import { nodeStyle } from '../../atoms/node-props'
import type { ElementProps } from './element.types'

/** A container as the server describes it; a row by default. */
export const TolvaView = ({ data, draw }: ElementProps<ViewNode>) => (
  <Box style={layoutOf(data)}>{data.children?.map(draw)}</Box>
)

/** A stacking context: otherwise a child with a negative `zIndex` would be behind the whole page. */
const layer = { position: 'relative', zIndex: 0 } as const

export const layoutOf = ({ flexDirection = 'row', absoluteFill, style, ...node }: ViewNode) =>
  sharedStyle({
    ...layer,
    flex: node.flex || undefined,
    flexGrow: node.flexGrow || undefined,
    flexShrink: node.flexShrink || undefined,
    flexDirection: flexDirection ?? undefined,
    justifyContent: node.justifyContent ?? undefined,
    alignItems: node.alignItems ?? undefined,
    ...(absoluteFill && StyleSheet.absoluteFill),
    ...nodeStyle(style),
  })
