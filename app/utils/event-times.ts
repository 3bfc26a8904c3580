import { formatDate } from './dates'

/** How a time of an event reads, by where it stands. */
const patterns = {
  deadline: 'M/D/YY',
  start: 'M/DD/YY - hh:mma',
  details: 'MMM DD, YYYY - h:mm A',
  day: 'MMM D',
  period: 'MMMM Do h:mma',
  past: 'MM/DD/YYYY',
}

/** In local time; nothing for none. */
export const formatEventTime = (time: Date | null | undefined, place: keyof typeof patterns) =>
  time ? formatDate(time, patterns[place]) : ''
