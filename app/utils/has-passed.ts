import { onForeground } from 'app/platform/lifecycle/app-state'
import { createAtom, type IAtom } from 'mobx'

const MINUTE = 60_000

/** One timer serves all: lists show hundreds of times. */
const watched = new Map<IAtom, number>()
let timer: ReturnType<typeof setTimeout> | undefined
let timerEnd = Infinity

/** Timers stand still while a device sleeps, so that none lasts longer than a minute. */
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
    watched.delete(atom) // a covered page looks again only when it is back
    atom.reportChanged()
  }
  for (const moment of watched.values()) plan(moment)
}

onForeground(look)

/** Whether a moment is over. What was drawn or computed from it follows as soon as it is. */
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
