import { helpArticleUrls } from 'app/config/links'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'

/** Requests that mail a code and check it, for an invitation to the app or for entry to a community. */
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
