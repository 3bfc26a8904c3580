import { type CSSProperties, memo, useCallback } from 'react'
import type { ListProps } from '../list.types'
import type { ListWindow } from './list-window'
import type { RowId } from './row-places'

interface WindowRowProps<Item>
  extends Pick<ListProps<Item>, 'renderItem' | 'extraData' | 'ItemSeparatorComponent' | 'role'> {
  window: ListWindow
  id: RowId
  item: Item
  index: number
  next?: Item | null
}

function Row<Item>({
  window,
  id,
  item,
  next,
  index,
  role,
  renderItem,
  extraData,
  ItemSeparatorComponent: Separator,
}: WindowRowProps<Item>) {
  const watch = useCallback((node: HTMLElement | null) => window.attachRow(node, id), [window, id])
  return (
    <div ref={watch} role={role ?? 'listitem'} style={style}>
      {renderItem?.({ item, index, extraData, target: 'Cell' })}
      {Separator && next != null ? <Separator leadingItem={item} trailingItem={next} /> : null}
    </div>
  )
}

export const WindowRow = memo(Row) as typeof Row

const style: CSSProperties = { display: 'flex', flexDirection: 'column', contain: 'layout style' }
