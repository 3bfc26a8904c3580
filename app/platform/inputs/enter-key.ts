import type { TextInputKeyPressEvent } from 'react-native'

/** Whether the key sends a message. Never on phones, where the return key inserts a line break. */
export const isPlainEnter = (_event: TextInputKeyPressEvent) => false
