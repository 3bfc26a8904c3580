import { type DateLike, toDate } from 'app/dates/calendar'
import { types } from 'mobx-state-tree'

const isDate = (value: DateLike) => !Number.isNaN(toDate(value).getTime())

/** A Date; milliseconds in snapshots; also accepts the server's date strings. */
export const ServerDateModel = types.custom<DateLike | null, Date | null>({
  name: 'ServerDate',
  fromSnapshot: (value) => (value === null ? null : toDate(value)),
  toSnapshot: (value) => value?.getTime() ?? null,
  isTargetType: (value) => value === null || (value instanceof Date && isDate(value)),
  getValidationMessage: (value) => (isDate(value as DateLike) ? '' : `${value} isn't null or a valid date object.`),
})
