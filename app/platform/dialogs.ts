import Alert from '@blazejkustra/react-native-alert'
import { translate } from 'app/i18n/translate'
import type { DialogButton, Dialogs } from './dialogs.types'
import { delayUpdate } from './hold-open'

const forPhone = (buttons: DialogButton[]) =>
  buttons.map((button) => ({ ...button, onPress: (entered?: string) => button.onPress?.(entered ?? '') }))

export const { showAlert, prompt }: Dialogs = {
  showAlert: (title, message, buttons) => Alert.alert(title, message, buttons && forPhone(buttons)),
  prompt(title, message, buttons, { entered, longest = Number.POSITIVE_INFINITY } = {}) {
    const release = delayUpdate()
    // The system's field takes texts of any length: one that is too long is asked for again.
    const checked = buttons.map((button) => ({
      ...button,
      onPress(typed: string) {
        release()
        if (button.style === 'cancel' || typed.length <= longest) button.onPress?.(typed)
        else prompt(title, translate('common.longestText', { longest }), buttons, { entered: typed, longest })
      },
    }))
    Alert.prompt(title, message, forPhone(checked), 'plain-text', entered)
  },
}
