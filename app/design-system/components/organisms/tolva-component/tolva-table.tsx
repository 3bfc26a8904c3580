import type { TableNode, TableRow, ViewNode } from 'app/api/records/server-driven-ui'
import { Pressable } from 'app/platform/touch/pressable'
import { Box } from 'app/platform/views/box'
import { palette } from 'app/theme/design-system'
import { sharedStyle } from 'app/theme/shared-style'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { nodeStyle } from '../../atoms/node-props'
import type { DrawNode, ElementProps } from './element.types'
import { useScreenState } from './server-driven-screen-context'
import { layoutOf } from './tolva-view'

/** A table, such as a scoreboard. Pressing a row selects it for the whole page. */
export const TolvaTable = observer(({ data, draw }: ElementProps<TableNode>) => {
  const { columns = [], rows, selectedRowIdKey: key, canSelectRows } = data
  const state = useScreenState()
  const selected = state?.valueForKey(key)
  const select = useStableCallback((id: string) => state?.setState(key, id))
  return (
    <Box style={[styles.table, sharedStyle(nodeStyle(data.style) ?? {})]}>
      {rows?.map((row, at) => (
        <Row
          key={at}
          row={row}
          columns={columns}
          look={row.type === 'header' ? data.headerStyle : data.rowStyle}
          frameColor={selected && selected === row.id ? (data.selectedRowBorderColor ?? palette.cautionYellow) : null}
          onSelect={canSelectRows && state && row.type !== 'header' ? select : undefined}
          draw={draw}
        />
      ))}
    </Box>
  )
})

interface RowProps {
  row: TableRow
  columns: ViewNode[]
  look: unknown
  /** Null if the row isn't selected. */
  frameColor: string | null
  onSelect?: (id: string) => void
  draw: DrawNode
}

/** Memoised, so that a press re-renders only the two rows that it changes. */
const Row = memo(function Row({ row, columns, look, frameColor, onSelect, draw }: RowProps) {
  const style = sharedStyle({ ...ROW, ...nodeStyle(look), ...nodeStyle(row.style), overflow: 'visible' })
  const content = (
    <>
      {row.cells?.map((cell, at) => (
        <Box key={at} style={layoutOf(columns[at] ?? {})}>
          {draw(cell)}
        </Box>
      ))}
      {frameColor ? <Box style={[styles.frame, { borderColor: frameColor }]} /> : null}
    </>
  )
  if (!onSelect) return <Box style={style}>{content}</Box>
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={Boolean(frameColor)}
      onPress={() => onSelect(row.id ?? '')}
      style={style}
    >
      {content}
    </Pressable>
  )
})

const ROW = { flexDirection: 'row', position: 'relative', zIndex: 0 } as const

const styles = StyleSheet.create({
  table: { position: 'relative', zIndex: 0 },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 3, pointerEvents: 'none' },
})
