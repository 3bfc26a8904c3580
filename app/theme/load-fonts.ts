import { loadAsync } from 'expo-font'
import { FONT_FAMILIES } from './typography'

/** Never rejects: without the fonts, texts use the system's. */
export const loadFonts = () =>
  loadAsync({
    [FONT_FAMILIES.black]: require('@expo-google-fonts/montserrat/900Black/Montserrat_900Black.ttf'),
    [FONT_FAMILIES.bold]: require('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
    [FONT_FAMILIES.medium]: require('@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'),
    [FONT_FAMILIES.book]: require('@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf'),
    [FONT_FAMILIES.light]: require('@expo-google-fonts/montserrat/300Light/Montserrat_300Light.ttf'),
  }).catch(() => {})
