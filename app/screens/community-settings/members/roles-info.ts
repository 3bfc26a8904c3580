import { translate } from 'app/i18n/translate'

/** What each role may do, the mightiest first. */
export const ROLES_INFO = [
  { title: translate('memberRoles.owner'), description: translate('memberRoles.ownerDesc') },
  { title: translate('memberRoles.admin'), description: translate('memberRoles.adminDesc') },
  { title: translate('memberRoles.moderator'), description: translate('memberRoles.moderatorDesc') },
  { title: translate('memberRoles.contentPoster'), description: translate('memberRoles.contentPosterDesc') },
  { title: translate('memberRoles.contentTagger'), description: translate('memberRoles.contentTaggerDesc') },
  { title: translate('memberRoles.member'), description: translate('memberRoles.memberDesc') },
]
