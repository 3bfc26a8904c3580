import type { ViewProps } from 'react-native'

export interface DialogFrameProps extends Pick<ViewProps, 'style' | 'children'> {
  label: string
  /** For dialogs that stay mounted while closed. */
  isOpen?: boolean
  /** The screen reader's "escape" gesture, where there is one. */
  onEscape: () => void
}
