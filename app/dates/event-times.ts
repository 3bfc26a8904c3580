import { formatDate } from './dates'

/** Date formats by the place where an event's time is shown. */
const patterns = {
  deadline: 'M/D/YY',
  start: 'M/DD/YY - hh:mma',
  details: 'MMM DD, YYYY - h:mm A',
  day: 'MMM D',
  period: 'MMMM Do h:mma',
  past: 'MM/DD/YYYY',
}

/** In local time; empty without a time. */
export const formatEventTime = (time: Date | null | undefined, place: keyof typeof patterns) =>
  time ? formatDate(time, patterns[place]) : ''
