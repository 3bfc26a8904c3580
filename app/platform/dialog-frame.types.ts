import type { ViewProps } from 'react-native'

export interface DialogFrameProps extends Pick<ViewProps, 'style' | 'children'> {
  label: string
  /** The gesture by which screen readers leave a dialog, where the system has one. */
  onEscape: () => void
}
