import { createAtom } from 'mobx'

const DAY = 24 * 60 * 60_000

/** Whether a moment is over. What was drawn or computed from it follows as soon as it is. */
export function hasPassed(moment: Date) {
  const left = moment.getTime() - Date.now()
  if (left < 0) return true
  let timer: ReturnType<typeof setTimeout>
  const atom = createAtom(
    'moment',
    () => {
      timer = setTimeout(() => atom.reportChanged(), Math.min(left + 1, DAY)) // timers can't wait for months
    },
    () => clearTimeout(timer),
  )
  atom.reportObserved()
  return false
}
