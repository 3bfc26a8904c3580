import { Loader } from 'app/components/loader'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useEvent } from 'app/utils/use-event'
import { type CSSProperties, Fragment, useDeferredValue, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { AWAY } from './away'
import type { MessageScrollProps } from './message-scroll.types'

/** Drawn at once; the others follow. */
const FIRST = 15
/** Milliseconds that a message is on the screen before it counts as seen. */
const SEEN = 250

/**
 * The messages stand in the order in which they are read, and the box scrolls from its lower end: a library's inverted
 * list has the newest first, for the keyboard and for screen readers, too.
 */
export function MessageScroll({
  ref,
  messages,
  renderMessage,
  onSeen,
  onAway,
  onNearOldest,
  isLoadingMore,
  empty,
}: MessageScrollProps) {
  const box = useRef<HTMLDivElement>(null)
  useImperativeHandle(ref, () => ({
    showNewest: (isAnimated) => box.current?.scrollTo({ top: 0, behavior: isAnimated ? 'smooth' : 'instant' }),
  }))

  // What comes in later stands in a log, which screen readers read aloud.
  const [newestAtFirst, setNewestAtFirst] = useState<string>()
  if (!newestAtFirst && messages[0]) setNewestAtFirst(messages[0]._id)
  const news = Math.max(
    messages.findIndex(({ _id }) => _id === newestAtFirst),
    0,
  )

  // New ones push none out at the top, where somebody may be reading.
  const drawn = Math.max(useDeferredValue(messages.length, FIRST), FIRST + news)
  const rows = messages
    .slice(0, drawn)
    .map((message, index) => <Fragment key={message._id}>{renderMessage(message, index)}</Fragment>)
    .reverse()
  const logStart = rows.length - news

  const askedFor = useRef(0)
  const look = useEvent(() => {
    const { current } = box
    if (!current?.clientHeight) return // its page is covered
    const { clientHeight, scrollHeight, scrollTop } = current
    if (scrollHeight + scrollTop - clientHeight < 2 * clientHeight && askedFor.current !== messages.length) {
      askedFor.current = messages.length
      onNearOldest()
    }
    const newest = messages[countBelow(current)]
    if (newest) onSeen(newest)
  })
  useEffect(() => {
    const timer = setTimeout(look, SEEN)
    return () => clearTimeout(timer)
  }, [messages.length, drawn, look])

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const scroll = () => {
    onAway(-(box.current?.scrollTop ?? 0) > AWAY)
    clearTimeout(timer.current)
    timer.current = setTimeout(look, SEEN)
  }
  return (
    <div ref={box} onScroll={scroll} style={styles.box}>
      <div style={styles.content}>
        {messages.length === 0 && empty}
        {isLoadingMore ? <Loader /> : null}
        <div>{rows.slice(0, logStart)}</div>
        <div role="log">{rows.slice(logStart)}</div>
      </div>
    </div>
  )
}

/** How many messages are newer than the newest one that is on the screen. */
function countBelow(box: HTMLElement) {
  const end = box.getBoundingClientRect().bottom
  const rows = [...box.querySelectorAll(':scope > div > div > *')].reverse()
  return rows.findIndex((row) => {
    const { top, height } = row.getBoundingClientRect()
    return top + 0.7 * height <= end
  })
}

const styles: Record<string, CSSProperties> = {
  box: {
    display: 'flex',
    flexDirection: 'column-reverse',
    flex: '1 1 0',
    minHeight: 0,
    overflowY: 'auto',
    overscrollBehavior: 'contain',
    backgroundColor: palette.white,
  },
  content: {
    flexShrink: 0,
    display: 'flex',
    flexDirection: 'column',
    minHeight: '100%',
    boxSizing: 'border-box',
    justifyContent: 'flex-end',
    padding: `${moderateScale(12)}px 0`,
  },
}
