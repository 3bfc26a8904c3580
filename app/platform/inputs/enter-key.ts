import type { TextInputKeyPressEvent } from 'react-native'

/** Whether it sends a message: on phones the return key breaks the line. */
export const isPlainEnter = (_event: TextInputKeyPressEvent) => false
