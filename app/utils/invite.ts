import { translate } from 'app/i18n/translate'
import { IS_IOS, IS_WEB } from 'app/platform/constants'
import { openOutside } from 'app/platform/links'
import { shareText } from 'app/platform/share'
import { generalErrorAlert, showGeneralAlert } from './alerts'
import { debounce } from './debounce'

/** Opens the messaging app with the text, for the number if given. */
export const buildSMSLinkingURL = (phoneNumber: string | undefined, message: string) =>
  `sms:${phoneNumber ?? ''}${IS_IOS ? '&' : '?'}body=${message}`

/** Opens the messaging app with the invitation. Rejects when there is none. */
export async function openInvitation(phoneNumber?: string, username?: string | null) {
  const link = buildSMSLinkingURL(phoneNumber, translate('inviteFriends.inviteSMSBody', { username }))
  // Browsers drop the line breaks of unencoded text.
  await openOutside(IS_WEB ? encodeURI(link) : link)
}

/** Module-wide debounce: several pages offer the invitation. */
const once = (invite: () => Promise<void>) =>
  debounce(
    () => {
      invite().catch(() => {}) // cancelled
    },
    { wait: 1000 },
  )

export const inviteBySMS = once(() => openInvitation().catch(generalErrorAlert))

export const inviteByShareSheet = once(async () => {
  const text = translate('inviteFriends.inviteSMSBody')
  const outcome = await shareText(text, translate('common.share'))
  if (outcome === 'copied') showGeneralAlert({ titleTx: 'mediaActionMenu.linkCopied', messageText: text })
})
