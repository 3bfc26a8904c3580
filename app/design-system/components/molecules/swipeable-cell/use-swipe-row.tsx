import { Pressable } from 'app/platform/touch/pressable'
import { reaction } from 'mobx'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ANIMATION_TIME, type RowMotion, type Side } from './row-motion'
import { SwipeRow } from './swipe-row'
import type { SwipeableCellProps } from './swipeable-cell.types'

/** A row's state, and the elements that both platform variants render. */
export function useSwipeRow(props: SwipeableCellProps, motion: RowMotion) {
  const { swipeableCellContext: context, index, state } = props
  const latest = useRef(props)
  latest.current = props
  const [isOpen, setIsOpen] = useState(false)
  const [isTouched, setIsTouched] = useState(false)
  const [row] = useState(
    () =>
      new SwipeRow(latest, motion, (isOpenNow) => {
        setIsOpen(isOpenNow)
        motion.setOpen(isOpenNow)
      }),
  )

  useEffect(() => {
    if (state) row.take(state)
  }, [row, state])

  const hasLeft = Boolean(props.leftHiddenItem)
  const hasRight = Boolean(props.rightHiddenItem)
  useEffect(() => {
    if (!hasLeft || !hasRight) row.itemRemoved()
  }, [row, hasLeft, hasRight])

  useEffect(() => {
    const stop = reaction(
      () => context.isActive(index),
      (isActive) => row.follow(isActive),
      { fireImmediately: true },
    )
    return () => {
      // The row unmounts, or gets an index that belonged to another row.
      if (context.isActive(index)) context.setActiveIndex(null)
      stop()
    }
  }, [row, context, index])

  useEffect(() => () => row.abandonDrag(), [row])

  const hiddenItems: [Side, ReactNode][] = []
  for (const side of ['left', 'right'] as const) {
    const item = props[`${side}HiddenItem`]
    if (item) hiddenItems.push([side, typeof item === 'function' ? item(isTouched) : item])
  }
  return {
    row,
    latest,
    hiddenItems,
    touch: () => setIsTouched(true),
    /** Opens or closes the row without a swipe, for screen readers and the keyboard. */
    toggle: () => {
      setIsTouched(true)
      if (isOpen) return row.take('closed')
      row.open()
      setTimeout(() => motion.enter(), ANIMATION_TIME)
    },
    isOpen,
    content: (
      <>
        {props.children}
        {/* A tap that closes the row must not press what is in it. */}
        {isOpen && props.closeCellOnTap ? (
          <Pressable accessible={false} focusable={false} onPress={() => row.take('closed')} style={styles.cover} />
        ) : null}
      </>
    ),
  }
}

const styles = StyleSheet.create({ cover: StyleSheet.absoluteFill })
