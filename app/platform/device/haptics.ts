import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics'

/** One light tap. */
export const lightVibrate = () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {})
