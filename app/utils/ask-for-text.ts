import { translate } from 'app/i18n/translate'
import { prompt } from 'app/platform/overlays/dialogs'
import { getServerMessage } from './error-message'

interface TextQuestion {
  title: string
  message: string
  confirm: string
  longest: number
  present?: string
  /** Sends the trimmed text. `refuse` asks again, with what was entered and the reason. */
  onEntered: (text: string, refuse: (result: { kind: string; message?: string; code?: string }) => void) => unknown
}

/** Asks for a text in a dialog; it has to be typed only once, however often sending it fails. */
export function askForText({ title, message, confirm, longest, present, onEntered }: TextQuestion) {
  const ask = (shown: string, entered?: string) =>
    prompt(
      title,
      shown,
      [
        { text: translate('common.cancel'), style: 'cancel' },
        {
          text: confirm,
          onPress: (text) => void onEntered(text.trim(), (result) => ask(getServerMessage(result), text)),
        },
      ],
      { entered, longest },
    )
  ask(message, present)
}
