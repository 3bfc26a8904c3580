import { type TxKey, type TxOptions, translate } from 'app/i18n/translate'
import { showAlert } from 'app/platform/overlays/dialogs'
import type { DialogButton } from 'app/platform/overlays/dialogs.types'
import { withoutDirectionMarks } from 'app/utils/text'

export interface AlertButton {
  text?: string
  /** Overrides `text`. */
  tx?: TxKey
  txOptions?: TxOptions
  onPress?: () => void
  style?: DialogButton['style']
}

interface Alert {
  titleText?: string
  titleTx?: TxKey
  titleTxOptions?: TxOptions
  messageText?: string
  messageTx?: TxKey
  messageTxOptions?: TxOptions
  buttons?: AlertButton[]
  /** Once it resolves, the alert is moot: browsers close it. */
  until?: Promise<unknown>
}

function read(tx?: TxKey, options?: TxOptions, text?: string) {
  const words = tx ? translate(tx, options) : text
  return words && withoutDirectionMarks(words)
}

export function showGeneralAlert({ buttons, until, ...texts }: Alert) {
  showAlert(
    read(texts.titleTx, texts.titleTxOptions, texts.titleText) ?? '',
    read(texts.messageTx, texts.messageTxOptions, texts.messageText),
    buttons?.map(({ text, tx, txOptions, onPress, style = 'default' }) => ({
      text: read(tx, txOptions, text) ?? '',
      onPress,
      style,
    })),
    until,
  )
}

/** Asks for confirmation before an action that affects other users. */
export const askFirst = ({
  confirmTx,
  confirmStyle = 'destructive',
  onConfirm,
  ...texts
}: Omit<Alert, 'buttons'> & {
  confirmTx: TxKey
  confirmStyle?: AlertButton['style']
  onConfirm: () => unknown
}) =>
  showGeneralAlert({
    ...texts,
    buttons: [
      { tx: 'common.cancel', style: 'cancel' },
      { tx: confirmTx, style: confirmStyle, onPress: () => void onConfirm() },
    ],
  })

/** For a sign-on page that failed to open: browsers block windows that open too long after a press. */
export const signOnErrorAlert = () => showGeneralAlert({ titleTx: 'errors.signOnPage' })

/** For failures without a specific text. */
export const generalErrorAlert = (buttons?: AlertButton[]) =>
  showGeneralAlert({ titleTx: 'alerts.somethingWentWrong', buttons })
