export const upperFirst = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '')

/** Case-insensitive, like all search in lists. Phones' keyboards add a blank to a word that they complete. */
export const includesText = (text: string, wanted: string) => text.toLowerCase().includes(wanted.trim().toLowerCase())

/** "newMessage" becomes "New message": how screen readers call a button with nothing but that icon. */
export const iconToWords = (icon = '') => upperFirst(icon.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`))

/** What screen readers call a button with a badge: "Alerts, 7". */
export const withCount = (label?: string | null, count?: number | null) =>
  label && count ? `${label}, ${count}` : (label ?? undefined)

/** Marks of direction turn letters around: an address would read as another. */
export const withoutDirectionMarks = (text: string) => text.replace(/[\u202a-\u202e\u2066-\u2069]/g, '')

/** Non-breaking blanks and hyphens, for phone numbers. */
export const onOneLine = (text: string) => text.replaceAll(' ', '\u00a0').replaceAll('-', '-\u2060')
