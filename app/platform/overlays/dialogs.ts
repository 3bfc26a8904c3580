import Alert from '@blazejkustra/react-native-alert'
import { translate } from 'app/i18n/translate'
import { untilActive } from '../lifecycle/app-state'
import { delayUpdate } from '../lifecycle/hold-open'
import type { DialogButton, Dialogs } from './dialogs.types'

const forPhone = (buttons: DialogButton[]) =>
  buttons.map((button) => ({ ...button, onPress: (entered?: string) => button.onPress?.(entered ?? '') }))

/** Android shows one alert at a time: what another one has replaced comes back after its answer. */
const replaced: (() => void)[] = []

/** Android also closes it with the activity, whose pages are gone then: no question of theirs comes back. */
let latest = () => {}

/** Android may close the field of a prompt without an answer: then that of the next one counts for it, too. */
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
    // Phones never show what comes behind another app.
    void untilActive().then(() => isMoot || show())
  },
  prompt(title, message, buttons, { entered, longest = Number.POSITIVE_INFINITY } = {}) {
    release()
    release = delayUpdate()
    // The system's field takes texts of any length: one that is too long is asked for again.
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
