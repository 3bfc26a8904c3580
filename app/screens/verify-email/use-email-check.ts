import { helpArticleUrls } from 'app/config/links'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'

/** Mails a code to an address and checks it, for whoever asks for the address. */
export function useEmailCheck(params: RouteParams['verifyEmailScreen']) {
  const { communityStore, userStore } = useStores()
  if (params.type === 'invitation-verification')
    return { mailCode: userStore.verifyEmail, checkCode: userStore.verifyCode, helpUrl: helpArticleUrls.gainEntryUrl }
  const { communityId } = params
  return {
    mailCode: (email: string) => communityStore.communityVerifyEmail(communityId, email),
    checkCode: (code: string) => communityStore.communityVerifyEmailCode(communityId, code),
    helpUrl: helpArticleUrls.emailEntryCommunityUrl,
  }
}
