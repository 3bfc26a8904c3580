/** ISO language codes, preferred first. */
export const deviceLanguages = (): string[] => navigator.languages.map((tag) => tag.replace(/-.*/, ''))

/** ISO country code: "US". */
export const deviceCountry = (): string => /-([A-Z]{2})\b/.exec(navigator.language)?.[1] ?? ''
