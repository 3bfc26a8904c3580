import { onForeground } from 'app/platform/lifecycle/app-state'
import { createAtom, type IAtom } from 'mobx'

const MINUTE = 60_000

/** Observed moments in milliseconds. All share one timer, since long lists show hundreds. */
const watched = new Map<IAtom, number>()
let timer: ReturnType<typeof setTimeout> | undefined
let timerEnd = Infinity

/** Sets the timer, to a minute at most: timers pause while a device sleeps. */
function plan(moment: number) {
  const now = Date.now()
  const end = Math.min(moment + 1, now + MINUTE)
  if (!(end < timerEnd)) return
  clearTimeout(timer)
  timer = setTimeout(look, end - now)
  timerEnd = end
}

function look() {
  timerEnd = Infinity
  const now = Date.now()
  for (const [atom, moment] of [...watched]) {
    if (moment >= now) continue
    watched.delete(atom) // notify once: observers in a covered page re-render only when it is shown again
    atom.reportChanged()
  }
  for (const moment of watched.values()) plan(moment)
}

onForeground(look)

/** Whether a moment has passed. Observers and computed values that use it update as soon as it has. */
export function hasPassed(moment: Date) {
  const time = moment.getTime()
  if (time < Date.now()) return true
  const atom = createAtom(
    'moment',
    () => {
      watched.set(atom, time)
      plan(time)
    },
    () => {
      watched.delete(atom)
      if (watched.size) return
      clearTimeout(timer)
      timerEnd = Infinity
    },
  )
  atom.reportObserved()
  return false
}
