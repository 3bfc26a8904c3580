export const upperFirst = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '')

/** Ignoring case, as every search in a list does. */
export const includesText = (text: string, wanted: string) => text.toLowerCase().includes(wanted.toLowerCase())
