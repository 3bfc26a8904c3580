import { getLocales } from 'expo-localization'

/** The device's languages as two letters, the preferred first. */
export const deviceLanguages = (): string[] => getLocales().flatMap(({ languageCode }) => languageCode ?? [])
