import { isOutgoing } from 'app/models/direct-message-store/outgoing-message'
import { isKeyboardUsed } from 'app/platform/accessibility/focus-ring.web'
import { useIsAppActive } from 'app/platform/lifecycle/app-state'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useEvent } from 'app/utils/use-event'
import { useTimer } from 'app/utils/use-timer'
import {
  type CSSProperties,
  type FocusEvent,
  memo,
  startTransition,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { AWAY } from './away'
import { GrowsUpwards } from './grows-upwards.web'
import type { MessageScrollProps } from './message-scroll.types'
import { OlderLoader } from './older-loader'
import { useKeptPlace } from './use-kept-place.web'

/** Messages that are drawn at a time. */
const STEP = 20
const FIRST_STEPS = 1
/** Steps at the top, which nobody has scrolled to yet. */
const COMING_STEPS = 2
/** Heights of the box that are drawn ahead of whoever scrolls up. */
const AHEAD = 5
/** Milliseconds that a message is on the screen before it counts as seen. */
const SEEN = 250

/** Marks what holds the messages of one step. */
const BLOCK = 'messages'

interface BlockProps extends Pick<MessageScrollProps, 'messages' | 'renderMessage'> {
  start: number
  end: number
}

/** Some messages, which are compared once for all: a long chat has thousands. */
const Block = memo(
  function Block({ messages, start, end, renderMessage }: BlockProps) {
    const rows = messages
      .slice(start, end)
      .map((message, at) => renderMessage(message, messages[start + at + 1], messages[start + at - 1]))
    return rows.reverse()
  },
  (before, now) => {
    if (before.renderMessage !== now.renderMessage) return false
    if (before.end - before.start !== now.end - now.start) return false
    for (let at = -1; at <= now.end - now.start; at++)
      if (before.messages[before.start + at] !== now.messages[now.start + at]) return false
    return true
  },
)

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
    showNewest(isAnimated) {
      const list = box.current
      if (!list?.scrollTop) return // nothing would scroll, and the next way up would lead back
      const show = (behavior: ScrollBehavior) => list.scrollTo({ top: 0, behavior })
      show(isAnimated ? 'smooth' : 'instant')
      // A wheel that is still turning would end the way there.
      if (isAnimated) list.addEventListener('scrollend', () => show('instant'), { once: true })
    },
  }))

  // What comes in later stands in a log, which screen readers read aloud. After a long absence all messages are others.
  const [newestAtFirst, setNewestAtFirst] = useState<string>()
  const found = messages.findIndex(({ _id }) => _id === newestAtFirst)
  const newestArrived = found < 0 ? messages.find((one) => !isOutgoing(one))?._id : newestAtFirst
  if (newestArrived !== newestAtFirst) setNewestAtFirst(newestArrived)
  const news = Math.max(found, 0)

  const [steps, setSteps] = useState(FIRST_STEPS)
  const drawn = news + steps * STEP

  const wanted = useRef(steps)
  const askedFor = useRef(0)
  const reachUp = useEvent(() => {
    const { clientHeight = 0, scrollHeight = 0, scrollTop = 0 } = box.current ?? {}
    if (!clientHeight) return // its page is covered
    if (scrollHeight + scrollTop - clientHeight > AHEAD * clientHeight) return
    if (drawn < messages.length) {
      if (wanted.current > steps) return // on its way
      wanted.current = steps + 1
      startTransition(() => setSteps(steps + 1))
    } else if (askedFor.current !== messages.length) {
      askedFor.current = messages.length
      onNearOldest()
    }
  })
  useEffect(reachUp, [messages.length, reachUp])

  // They stand in steps, too, counted from the opening on, so that a message that comes in changes only the last one.
  const [laidOutNews, setLaidOutNews] = useState(0)
  const newSteps = Math.max(1, Math.ceil(news / STEP))

  const isAppActive = useIsAppActive()
  const look = useEvent(() => {
    if (!box.current?.clientHeight || !isAppActive) return // its page is covered, or the browser's tab hidden
    setLaidOutNews(newSteps - 1)
    const newest = messages[countBelow(box.current)]
    if (newest) onSeen(newest)
  })
  const pause = useTimer()
  const lookSoon = () => pause.start(look, SEEN)
  useEffect(lookSoon, [messages.length, isAppActive, pause, look])
  const log = useRef<HTMLDivElement>(null)
  useKeptPlace(box, log, lookSoon)

  const scroll = () => {
    onAway(-(box.current?.scrollTop ?? 0) > AWAY)
    reachUp()
    lookSoon()
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only hands the focus on
    <div ref={box} onScroll={scroll} onFocus={startAtNewest} style={styles.box}>
      <div style={styles.content}>
        {messages.length === 0 && empty}
        <GrowsUpwards onResize={reachUp}>
          {isLoadingMore ? <OlderLoader /> : null}
          {Array.from({ length: steps }, (_, step) => news + step * STEP)
            .filter((start) => start < messages.length)
            .map((start, step) => (
              <div
                key={step}
                className={BLOCK}
                style={step < FIRST_STEPS || step >= steps - COMING_STEPS ? styles.near : styles.passed}
              >
                <Block {...{ messages, start, end: start + STEP, renderMessage }} />
              </div>
            ))
            .reverse()}
        </GrowsUpwards>
        <div ref={log} role="log">
          {Array.from({ length: newSteps }, (_, step) => (
            <div key={step} className={BLOCK} style={step < laidOutNews ? styles.passed : styles.near}>
              <Block
                {...{ messages, renderMessage }}
                start={Math.max(0, news - (step + 1) * STEP)}
                end={news - step * STEP}
              />
            </div>
          ))}
        </div>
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
  const isSeen = (row: Element) => {
    const { top, height } = row.getBoundingClientRect()
    return top + 0.7 * height <= end
  }
  let count = 0
  for (const block of [...box.getElementsByClassName(BLOCK)].reverse()) {
    if (block.getBoundingClientRect().top < end) {
      const found = [...block.children].reverse().findIndex(isSeen)
      if (found >= 0) return count + found
    }
    count += block.childElementCount
  }
  return -1
}

const styles: Record<string, CSSProperties> = {
  box: {
    display: 'flex',
    flexDirection: 'column-reverse',
    flex: '1 1 0',
    minHeight: 0,
    overflowY: 'auto',
    overscrollBehavior: 'contain',
    isolation: 'isolate',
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
  // Browsers lay out and paint what was passed only near the screen. They remember its real height, so that nothing moves:
  // a step must be laid out before it is passed.
  near: { containIntrinsicHeight: 'auto 0px' },
  passed: { containIntrinsicHeight: 'auto 0px', contentVisibility: 'auto', overflowClipMargin: 8 },
}
