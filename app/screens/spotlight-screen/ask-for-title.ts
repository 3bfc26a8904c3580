import { type TxKey, translate } from 'app/i18n/translate'
import { prompt } from 'app/platform/dialogs'

/** What a featured member is known for. */
export const askForTitle = (confirmTx: TxKey, present: string, onEntered: (title: string) => unknown) =>
  prompt(
    translate('communityManageMember.enterTitle'),
    translate('communityManageMember.enterTitleDescription'),
    [
      { text: translate('common.cancel'), style: 'cancel' },
      { text: translate(confirmTx), onPress: (title) => void onEntered(title.trim()) },
    ],
    'plain-text',
    present,
  )
