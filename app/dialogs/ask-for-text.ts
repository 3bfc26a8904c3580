import { translate } from 'app/i18n/translate'
import { prompt } from 'app/platform/overlays/dialogs'
import { getServerMessage } from './error-message'

interface TextQuestion {
  title: string
  message: string
  confirm: string
  longest: number
  present?: string
  /** Sends the trimmed text. `refuse` reopens the dialog with the text and the reason. */
  onEntered: (text: string, refuse: (result: { kind: string; message?: string; code?: string }) => void) => unknown
}

/** Asks for a text in a dialog. If sending it fails, the dialog returns with the text still in it. */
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
