import { getLocales } from 'expo-localization'

/** The user's languages, the preferred one first: "en", "ja". */
export const deviceLanguages = (): string[] => getLocales().map(({ languageCode }) => languageCode ?? '')
