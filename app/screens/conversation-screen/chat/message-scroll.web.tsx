import { isOutgoing } from 'app/models/direct-message-store/outgoing-message'
import { isKeyboardUsed } from 'app/platform/accessibility/focus-ring.web'
import { useIsAppActive } from 'app/platform/lifecycle/app-state'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useStableCallback } from 'app/utils/use-stable-callback'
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

/** Messages rendered per step. */
const STEP = 20
const FIRST_STEPS = 1
/** How many of the topmost steps are laid out before the user scrolls to them. */
const COMING_STEPS = 2
/** How far ahead to render while the user scrolls up, in heights of the box. */
const AHEAD = 5
/** Milliseconds that a message is on the screen before it counts as seen. */
const SEEN = 250

/** Class of the elements that hold one step's messages each. */
const BLOCK = 'messages'

interface BlockProps extends Pick<MessageScrollProps, 'messages' | 'renderMessage'> {
  start: number
  end: number
}

/** One step's messages, memoised as a whole: a long chat has thousands. */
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
 * Keeps the messages in reading order in the DOM, in a box that scrolls from its lower end. An inverted list would put
 * the newest first for the keyboard and screen readers, too.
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
      if (!list?.scrollTop) return // already there: `scrollend` would come after the next scroll, and undo it
      const show = (behavior: ScrollBehavior) => list.scrollTo({ top: 0, behavior })
      show(isAnimated ? 'smooth' : 'instant')
      // A mouse wheel that is still turning would stop the smooth scroll halfway.
      if (isAnimated) list.addEventListener('scrollend', () => show('instant'), { once: true })
    },
  }))

  // Messages since the opening are in a log, which screen readers announce. It restarts if a long absence replaces all.
  const [newestAtFirst, setNewestAtFirst] = useState<string>()
  const found = messages.findIndex(({ _id }) => _id === newestAtFirst)
  const newestArrived = found < 0 ? messages.find((one) => !isOutgoing(one))?._id : newestAtFirst
  if (newestArrived !== newestAtFirst) setNewestAtFirst(newestArrived)
  const news = Math.max(found, 0)

  const [steps, setSteps] = useState(FIRST_STEPS)
  const drawn = news + steps * STEP

  const wanted = useRef(steps)
  const askedFor = useRef(0)
  const reachUp = useStableCallback(() => {
    const { clientHeight = 0, scrollHeight = 0, scrollTop = 0 } = box.current ?? {}
    if (!clientHeight) return // its page is covered
    if (scrollHeight + scrollTop - clientHeight > AHEAD * clientHeight) return
    if (drawn < messages.length) {
      if (wanted.current > steps) return // already rendering
      wanted.current = steps + 1
      startTransition(() => setSteps(steps + 1))
    } else if (askedFor.current !== messages.length) {
      askedFor.current = messages.length
      onNearOldest()
    }
  })
  useEffect(reachUp, [messages.length, reachUp])

  // Messages since the opening are in steps, too, counted from the oldest, so that a new one only changes the last.
  const [laidOutNews, setLaidOutNews] = useState(0)
  const newSteps = Math.max(1, Math.ceil(news / STEP))

  const isAppActive = useIsAppActive()
  const look = useStableCallback(() => {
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
 * Moves a Tab from above straight to the newest message, next to the field: tabbing down through a history that keeps
 * loading would never end. Shift+Tab leads to older messages.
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
  // Browsers only lay out and paint `passed` steps near the screen. They remember a step's real height, so that nothing
  // moves, but only if it was laid out as `near` first.
  near: { containIntrinsicHeight: 'auto 0px' },
  passed: { containIntrinsicHeight: 'auto 0px', contentVisibility: 'auto', overflowClipMargin: 8 },
}
