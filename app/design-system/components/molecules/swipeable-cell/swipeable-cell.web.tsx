import { MoreButton } from 'app/platform/accessibility/more-button'
import { Box, boxStyle } from 'app/platform/views/box.web'
import { htmlElement } from 'app/platform/views/html-element.web'
import { type PointerEvent, useId, useState } from 'react'
import { StyleSheet } from 'react-native'
import { DomMotion } from './dom-motion'
import { followSwipe } from './follow-swipe'
import type { SwipeableCellProps } from './swipeable-cell.types'
import { useSwipeRow } from './use-swipe-row'

/** As on phones, but made of plain elements: a row that nobody touches costs next to nothing. */
export function SwipeableCell(props: SwipeableCellProps) {
  const [motion] = useState(() => new DomMotion())
  const { row, latest, hiddenItems, touch, toggle, isOpen, content } = useSwipeRow(props, motion)
  const id = useId()
  motion.canLeave = Boolean(props.onLeftSwipeAway || props.onRightSwipeAway)

  const press = (event: PointerEvent) => {
    if (!event.isPrimary || event.button) return
    touch()
    const { openCellOnTap, openCellOnLongPress } = latest.current
    followSwipe(event.nativeEvent, {
      onTap: openCellOnTap ? () => row.tap() : undefined,
      onHold: openCellOnLongPress ? () => row.open() : undefined,
      onStart: () => row.startDrag(),
      onMove: (distance) => row.drag(distance),
      onEnd: (velocity) => row.endDrag(velocity),
    })
  }
  return htmlElement('div', {
    ref: motion.setCell,
    style: [boxStyle, styles.cell],
    children: (
      <Box style={[styles.inner, props.containerStyle]}>
        {htmlElement('div', {
          id,
          ref: motion.setFront,
          onPointerDown: press,
          style: [boxStyle, styles.front, { backgroundColor: props.foregroundBgColor }],
          children: content,
        })}
        {hiddenItems.length ? (
          <MoreButton ref={motion.setMore} describedBy={id} isExpanded={isOpen} onPress={toggle} />
        ) : null}
        {hiddenItems.map(([side, item]) =>
          htmlElement('div', {
            key: side,
            ref: side === 'left' ? motion.setLeft : motion.setRight,
            role: 'group',
            'aria-labelledby': id,
            style: [boxStyle, styles.hidden, styles[side]],
            children: item,
          }),
        )}
      </Box>
    ),
  })
}

const styles = StyleSheet.create({
  cell: { position: 'relative' },
  inner: { position: 'relative', zIndex: 0 },
  hidden: { position: 'absolute', top: 0, bottom: 0, opacity: 0 },
  left: { left: 0 },
  right: { right: 0 },
  front: { position: 'relative', zIndex: 1, touchAction: 'pan-y', userSelect: 'none' } as object,
})
