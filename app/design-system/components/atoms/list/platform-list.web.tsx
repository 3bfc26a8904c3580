import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { Frozen } from 'app/platform/frozen'
import { type RefObject, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { StyleSheet, View } from 'react-native'
import { PullToRefresh } from './pull-to-refresh'

interface Props<Item> extends FlashListProps<Item> {
  ref: RefObject<FlashListRef<Item> | null>
}

/**
 * Browsers give a covered screen no size. A list that measured itself then would lose its scroll position and render
 * far too many rows, so it is frozen with its last props until the screen shows again.
 */
export function PlatformList<Item>(props: Props<Item>) {
  const box = useRef<View>(null)
  const [hidden, setHidden] = useState(false)
  const [held, setHeld] = useState(props)

  useLayoutEffect(() => {
    if (hasSize(box.current)) setHeld(props)
  }, [props, hidden]) // once it shows again, also what has come meanwhile

  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => flushSync(() => setHidden(!hasSize(box.current))))
    observer.observe(box.current as unknown as Element)
    return () => observer.disconnect()
  }, [])

  const { onRefresh, refreshing = false, progressViewOffset = 0 } = held
  // New props arrive twice, here and in `held`: one element for both renders the list once.
  const list = useMemo(() => <FlashList {...held} onRefresh={undefined} style={styles.fill} />, [held])
  return (
    <View ref={box} style={[styles.fill, props.style]}>
      <Frozen when={hidden}>{list}</Frozen>
      {onRefresh ? (
        <PullToRefresh list={props.ref} refreshing={!!refreshing} offset={progressViewOffset} onRefresh={onRefresh} />
      ) : null}
    </View>
  )
}

const hasSize = (view: View | null) => ((view as unknown as Element | null)?.getClientRects().length ?? 0) > 0

const styles = StyleSheet.create({ fill: { flex: undefined, flexGrow: 1, flexShrink: 1 } })
