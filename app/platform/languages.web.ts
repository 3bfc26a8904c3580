/** The user's languages, the preferred one first: "en", "ja". */
export const deviceLanguages = (): string[] => navigator.languages.map((tag) => tag.split('-')[0] ?? '')
