import { getLocales } from 'expo-localization'

/** ISO language codes, preferred first. */
export const deviceLanguages = (): string[] => getLocales().flatMap(({ languageCode }) => languageCode ?? [])

/** ISO country code: "US". */
export const deviceCountry = (): string => getLocales()[0]?.regionCode ?? ''
