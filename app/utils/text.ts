export const upperFirst = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '')

/** Case-insensitive, like all search in lists. */
export const includesText = (text: string, wanted: string) => text.toLowerCase().includes(wanted.toLowerCase())
