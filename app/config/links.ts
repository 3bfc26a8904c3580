import { SITE_URL } from './build-config'

export const tolvaSupportUrl = `${SITE_URL}/support`

export const legalPdfUrls = {
  privacyPolicy: `${SITE_URL}/legal/privacy-policy.pdf`,
  termsOfService: `${SITE_URL}/legal/terms-of-service.pdf`,
}
export type LegalDocument = keyof typeof legalPdfUrls

const article = (name: string) => `${tolvaSupportUrl}/${name}`

export const helpArticleUrls = {
  addGamesUrl: article('adding-games'),
  gainEntryUrl: article('invitations'),
  emailEntryCommunityUrl: article('community-email'),
  safetySecurity: article('safety-and-security'),
  communityGuidelines: article('community-guidelines'),
  communityBanned: article('community-guidelines'),
  twoKNoLinkedAccounts: article('pga-tour-2k23'),
}

/** Help page: where players find the authentication code and match token for the verification. */
export const STEAM_CS2_MATCH_HISTORY_URL =
  'https://help.steampowered.com/en/wizard/HelpWithGameIssue/?appid=730&issueid=128'
