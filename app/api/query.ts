const text = (value: unknown) =>
  Array.isArray(value)
    ? value.map((one) => encodeURIComponent(one)).join(',')
    : encodeURIComponent(typeof value === 'object' ? JSON.stringify(value) : String(value))

/** Serialises query values: lists with commas, records as JSON, absent values left out. */
export const toQuery = (values: object) =>
  Object.entries(values)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${text(value)}`)
    .join('&')
