import type { Ref } from 'react'
import type { TextInput } from 'react-native'

export interface PastedFile {
  uri: string
  /** MIME type. */
  type: string
}

/** Returns the ref for a text field into which files can be pasted. */
export type UsePastedFiles = (onPaste: (files: PastedFile[]) => void) => Ref<TextInput>
