import { getLocales } from 'expo-localization'

/** The device's languages as two letters, the preferred first. */
export const deviceLanguages = (): string[] => getLocales().flatMap(({ languageCode }) => languageCode ?? [])

/** The device's country as two letters: "US". */
export const deviceCountry = (): string => getLocales()[0]?.regionCode ?? ''
