import Alert from '@blazejkustra/react-native-alert'
import { translate } from 'app/i18n/translate'
import { untilActive } from '../lifecycle/app-state'
import { delayUpdate } from '../lifecycle/hold-open'
import type { DialogButton, Dialogs } from './dialogs.types'

const forPhone = (buttons: DialogButton[]) =>
  buttons.map((button) => ({ ...button, onPress: (entered?: string) => button.onPress?.(entered ?? '') }))

/** Alerts that another one replaced, since Android shows one at a time. They return once that is answered. */
const replaced: (() => void)[] = []

/**
 * The alert shown last. If Android itself closes it, the activity and its pages have ended: replaced alerts go, too.
 */
let latest = () => {}

/** Ends the prompt's hold on updates. Android may close a prompt without an answer: then the next prompt ends it. */
let release = () => {}

export const { showAlert, prompt }: Dialogs = {
  showAlert(title, message, buttons = [{ text: 'OK' }], until) {
    let isMoot = false
    void until?.then(() => {
      isMoot = true
    })
    const comeBack = () => replaced.pop()?.()
    const answered = buttons.map((button) => ({
      ...button,
      onPress(entered: string) {
        button.onPress?.(entered)
        comeBack()
      },
    }))
    const onDismiss = () => (latest === show ? replaced.splice(0) : replaced.push(show))
    const show = () => {
      if (isMoot) return comeBack()
      latest = show
      Alert.alert(title, message, forPhone(answered), { onDismiss })
    }
    // Phones never show alerts that open while the app is in the background.
    void untilActive().then(() => isMoot || show())
  },
  prompt(title, message, buttons, { entered, longest = Number.POSITIVE_INFINITY } = {}) {
    release()
    release = delayUpdate()
    // The system's field has no length limit: after a text that is too long, the prompt opens again.
    const checked = buttons.map((button) => ({
      ...button,
      onPress(typed: string) {
        release()
        if (button.style === 'cancel' || typed.length <= longest) button.onPress?.(typed)
        else prompt(title, translate('common.longestText', { longest }), buttons, { entered: typed, longest })
      },
    }))
    void untilActive().then(() => Alert.prompt(title, message, forPhone(checked), 'plain-text', entered))
  },
}
