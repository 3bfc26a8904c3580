export const upperFirst = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '')

/** Case-insensitive, like all search in lists. Trimmed, since phone keyboards add a space to a completed word. */
export const includesText = (text: string, wanted: string) => text.toLowerCase().includes(wanted.trim().toLowerCase())

/** "newMessage" becomes "New message": how screen readers call a button with nothing but that icon. */
export const iconToWords = (icon = '') => upperFirst(icon.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`))

/** What screen readers call a button with a badge: "Alerts, 7". */
export const withCount = (label?: string | null, count?: number | null) =>
  label && count ? `${label}, ${count}` : (label ?? undefined)

/** The zeros of Arabic, Persian, Hindi, Bengali, Thai and Burmese, and the one in full width. */
const ZEROS = [0x660, 0x6f0, 0x966, 0x9e6, 0xe50, 0x1040, 0xff10]

/** Digits as 0 to 9: a phone's number pad types those of its language. */
export const plainDigits = (text: string) =>
  text.replace(/\D/g, (sign) => {
    const code = sign.charCodeAt(0)
    const zero = ZEROS.find((zero) => code >= zero && code < zero + 10)
    return zero ? String(code - zero) : sign
  })

/** Direction marks reorder the characters around them, so that an address could read as another. */
export const withoutDirectionMarks = (text: string) => text.replace(/[\u202a-\u202e\u2066-\u2069]/g, '')

/** White space and invisible characters. */
const LONG_GAP = /[\s\u200b-\u200f\u202a-\u202e\u2060-\u2069\u2800\u3164]{21,}/g

/** Shortens more than 20 line breaks in a row to three: such a text would push all others off the screen. */
export const withoutLongGaps = (text: string) =>
  text.replace(LONG_GAP, (gap) => (gap.split(/\r\n|[\n\r\u2028\u2029]/).length > 21 ? '\n\n\n' : gap))

/** Makes spaces and hyphens non-breaking, for phone numbers. */
export const onOneLine = (text: string) => text.replaceAll(' ', '\u00a0').replaceAll('-', '-\u2060')
