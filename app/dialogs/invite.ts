import { translate } from 'app/i18n/translate'
import { IS_IOS, IS_WEB } from 'app/platform/constants'
import { hasAddressBook } from 'app/platform/contacts'
import { openOutside } from 'app/platform/links/links'
import { hasShareSheet, shareText } from 'app/platform/sharing/share'
import { debounce } from 'app/utils/debounce'
import { generalErrorAlert, showGeneralAlert } from './alerts'

/** A link that opens the messaging app with the text, addressed to the number if given. */
export const buildSMSLinkingURL = (phoneNumber: string | undefined, message: string) =>
  `sms:${phoneNumber ?? ''}${IS_IOS ? '&' : '?'}body=${message}`

/** Opens the messaging app with the invitation. Rejects when there is none. */
export async function openInvitation(phoneNumber?: string, username?: string | null) {
  const link = buildSMSLinkingURL(phoneNumber, translate('inviteFriends.inviteSMSBody', { username }))
  // Browsers drop the line breaks of unencoded text.
  await openOutside(IS_WEB ? encodeURI(link) : link)
}

/** Module-wide debounce: several pages offer the invitation. */
const once = <Outcome>(invite: () => Promise<Outcome>) => debounce(invite, { wait: 1000 })

export const inviteBySMS = once(() => openInvitation().catch(() => generalErrorAlert()))

/** Resolves to whether the invitation was shared: users may close the share sheet without a choice. */
export const inviteByShareSheet = once(async () => {
  const text = translate('inviteFriends.inviteSMSBody')
  const outcome = await shareText(text, translate('common.share')).catch(() => 'cancelled')
  if (outcome === 'copied') showGeneralAlert({ titleTx: 'mediaActionMenu.linkCopied', messageText: text })
  return outcome !== 'cancelled'
})

/** True on most computers: without contacts or a share sheet, all ways to invite only copy the text. */
export const canOnlyCopyInvitation = !hasAddressBook && !hasShareSheet
