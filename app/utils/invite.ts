import { translate } from 'app/i18n/translate'
import { IS_IOS, IS_WEB } from 'app/platform/constants'
import { openOutside } from 'app/platform/links'
import { shareText } from 'app/platform/share'
import { showGeneralAlert } from './alerts'
import { debounce } from './debounce'

/** Opens the messaging app with the text, for the number or for whomever the user chooses there. */
export const buildSMSLinkingURL = (phoneNumber: string | undefined, message: string) =>
  `sms:${phoneNumber ?? ''}${IS_IOS ? '&' : '?'}body=${message}`

/** However many pages offer it, a quick second press does nothing. */
const once = (invite: () => Promise<void>) =>
  debounce(
    () => {
      invite().catch(() => {}) // no app for it, or the user thought better of it
    },
    { wait: 1000 },
  )

export const inviteBySMS = once(async () => {
  const link = buildSMSLinkingURL(undefined, translate('inviteFriends.inviteSMSBody'))
  // Phones take the text as it is, browsers drop its line breaks.
  await openOutside(IS_WEB ? encodeURI(link) : link)
})

export const inviteByShareSheet = once(async () => {
  const text = translate('inviteFriends.inviteSMSBody')
  const outcome = await shareText(text, translate('common.share'))
  if (outcome === 'copied') showGeneralAlert({ titleTx: 'mediaActionMenu.linkCopied', messageText: text })
})
