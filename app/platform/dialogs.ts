import Alert from '@blazejkustra/react-native-alert'
import type { DialogButton, Dialogs } from './dialogs.types'

const forPhone = (buttons: DialogButton[]) =>
  buttons.map((button) => ({ ...button, onPress: (entered?: string) => button.onPress?.(entered ?? '') }))

export const { showAlert, prompt }: Dialogs = {
  showAlert: (title, message, buttons) => Alert.alert(title, message, buttons && forPhone(buttons)),
  prompt: (title, message, buttons, type = 'plain-text', defaultValue) =>
    Alert.prompt(title, message, forPhone(buttons), type, defaultValue),
}
