import { types } from 'mobx-state-tree'

const isDate = (value: unknown) => !Number.isNaN(new Date(value as string).getTime())

/** A date in memory; milliseconds in snapshots; the server may also send a date text. */
export const ServerDateModel = types.custom<string | number | Date | null, Date | null>({
  name: 'ServerDate',
  fromSnapshot: (value) => (value === null || value instanceof Date ? value : new Date(value)),
  toSnapshot: (value) => (value === null ? null : value.getTime()),
  isTargetType: (value) => value === null || value instanceof Date,
  getValidationMessage: (value) =>
    value === null || isDate(value) ? '' : `${value} isn't null or a valid date object.`,
})
