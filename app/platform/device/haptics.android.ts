import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics'
import { Vibration } from 'react-native'

/** Follows the system's setting for touch feedback. */
export const lightVibrate = () =>
  void performAndroidHapticsAsync(AndroidHaptics.Keyboard_Tap).catch(() => Vibration.vibrate(10))
