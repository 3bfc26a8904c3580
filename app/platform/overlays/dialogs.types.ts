export interface DialogButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  /** A prompt's buttons receive the input. */
  onPress?: (entered: string) => void
}

/** Native dialogs. Without buttons they have a single "OK". */
export interface Dialogs {
  /** Closes the alert once `until` resolves. Phones can't: there, `onPress` must check whether it still applies. */
  showAlert(title: string, message?: string, buttons?: DialogButton[], until?: Promise<unknown>): void
  prompt(
    title: string,
    message: string | undefined,
    buttons: DialogButton[],
    options?: {
      /** What the field starts with. */
      entered?: string
      /** In UTF-16 units. Only "Cancel" may receive a longer text. */
      longest?: number
    },
  ): void
}
