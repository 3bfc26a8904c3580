export interface DialogButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  /** A prompt's buttons receive the input. */
  onPress?: (entered: string) => void
}

/** Native dialogs. Without buttons they have a single "OK". */
export interface Dialogs {
  showAlert(title: string, message?: string, buttons?: DialogButton[]): void
  prompt(
    title: string,
    message: string | undefined,
    buttons: DialogButton[],
    type?: 'plain-text' | 'secure-text',
    defaultValue?: string,
  ): void
}
