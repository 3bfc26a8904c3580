import { setStringAsync } from 'expo-clipboard'

/** Whether the text is now on the clipboard. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false)
