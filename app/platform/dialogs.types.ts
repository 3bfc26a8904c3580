export interface DialogButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  /** A prompt's buttons receive what was entered. */
  onPress?: (entered: string) => void
}

/** The platform's own dialogs. Without buttons they show the single confirming one. */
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
