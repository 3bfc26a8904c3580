import { LONGEST } from 'app/api/records/limits'
import { askForText } from 'app/dialogs/ask-for-text'
import { type TxKey, translate } from 'app/i18n/translate'

/** Asks what a featured member is known for. */
export const askForTitle = (
  confirmTx: TxKey,
  present: string,
  onEntered: Parameters<typeof askForText>[0]['onEntered'],
) =>
  askForText({
    title: translate('communityManageMember.enterTitle'),
    message: translate('communityManageMember.enterTitleDescription'),
    confirm: translate(confirmTx),
    longest: LONGEST.spotlightTitle,
    present,
    onEntered,
  })
