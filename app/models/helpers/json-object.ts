import { types } from 'mobx-state-tree'

const isJson = (value: unknown) => {
  try {
    return typeof value === 'string' && JSON.parse(value) !== undefined
  } catch {
    return false
  }
}

/** A JSON record, serialised as text in snapshots. Replace it as a whole. */
export const JSONObjectModel = types.custom<string | object | null, object | null>({
  name: 'JSONObject',
  fromSnapshot: (value) => (typeof value === 'string' ? JSON.parse(value) : value),
  toSnapshot: (value) => JSON.stringify(value),
  isTargetType: (value) => typeof value === 'object',
  getValidationMessage: (value) => (isJson(value) ? '' : `${value} isn't a valid JSON object.`),
})
