import { formatDate } from 'app/dates/dates'

interface Event {
  start_timestamp: Date | null
  end_timestamp: Date | null
}

/** "Mar 7 - Mar 9"; a date that isn't known is left out. */
export const formatDays = ({ start_timestamp, end_timestamp }: Event) =>
  [start_timestamp, end_timestamp].flatMap((day) => (day ? formatDate(day, 'MMM D') : [])).join(' - ')
