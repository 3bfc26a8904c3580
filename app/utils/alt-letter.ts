export const containsEmojis = (word: string) => /\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20e3/u.test(word)

/** The initials shown without a picture: of the first `count` words, ignoring emoji; "T" when there are none. */
export const altLetter = (name: string | null | undefined, count?: number) => {
  if (!name) return ''
  const initials = name
    .split(' ')
    .filter((word) => !containsEmojis(word))
    .map((word) => ([...word][0] ?? '').toUpperCase())
  return initials.slice(0, count).join('') || 'T'
}
