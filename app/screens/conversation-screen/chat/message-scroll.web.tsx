import { Loader } from 'app/components/loader'
import { isKeyboardUsed } from 'app/platform/focus-frame.web'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useEvent } from 'app/utils/use-event'
import { useTimer } from 'app/utils/use-timer'
import {
  type CSSProperties,
  type FocusEvent,
  Fragment,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { AWAY } from './away'
import type { MessageScrollProps } from './message-scroll.types'

/** Drawn at once; as many more follow at a time, ahead of who scrolls up. */
const FIRST = 15
const STEP = 50
/** In heights of the box. */
const AHEAD = 3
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
  const [wanted, setWanted] = useState(FIRST)
  const drawn = useDeferredValue(wanted) + news
  const rows = messages
    .slice(0, drawn)
    .map((message, index) => <Fragment key={message._id}>{renderMessage(message, index)}</Fragment>)
    .reverse()
  const logStart = rows.length - news

  const askedFor = useRef(0)
  const reachUp = useEvent(() => {
    const { clientHeight = 0, scrollHeight = 0, scrollTop = 0 } = box.current ?? {}
    if (!clientHeight) return // its page is covered
    if (scrollHeight + scrollTop - clientHeight > AHEAD * clientHeight) return
    if (drawn < messages.length) setWanted(drawn - news + STEP)
    else if (askedFor.current !== messages.length) {
      askedFor.current = messages.length
      onNearOldest()
    }
  })
  useEffect(reachUp, [messages.length, drawn, reachUp])

  const look = useEvent(() => {
    const newest = box.current?.clientHeight && messages[countBelow(box.current)]
    if (newest) onSeen(newest)
  })
  const pause = useTimer()
  useEffect(() => pause.start(look, SEEN), [messages.length, pause, look])

  const scroll = () => {
    onAway(-(box.current?.scrollTop ?? 0) > AWAY)
    reachUp()
    pause.start(look, SEEN)
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only hands the focus on
    <div ref={box} onScroll={scroll} onFocus={startAtNewest} style={styles.box}>
      <div style={styles.content}>
        {messages.length === 0 && empty}
        {isLoadingMore ? <Loader /> : null}
        <div>{rows.slice(0, logStart)}</div>
        <div role="log">{rows.slice(logStart)}</div>
      </div>
    </div>
  )
}

/**
 * The keyboard comes from above to the newest message, beside the field: the way down through a history that loads
 * would have no end. Shift+Tab leads on to older ones.
 */
function startAtNewest({ currentTarget: history, relatedTarget: last }: FocusEvent) {
  const isFromAbove = last && last.compareDocumentPosition(history) === Node.DOCUMENT_POSITION_FOLLOWING
  if (!isFromAbove || !isKeyboardUsed()) return
  ;[...history.querySelectorAll<HTMLElement>('button, [tabindex="0"]')].at(-1)?.focus()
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
