/** The device's languages as two letters, the preferred first. */
export const deviceLanguages = (): string[] => navigator.languages.map((tag) => tag.replace(/-.*/, ''))

/** The device's country as two letters: "US". */
export const deviceCountry = (): string => /-([A-Z]{2})\b/.exec(navigator.language)?.[1] ?? ''
