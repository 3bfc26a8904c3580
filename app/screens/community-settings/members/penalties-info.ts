import { translate } from 'app/i18n/translate'

/** What each penalty means, for those who give it. */
export const PENALTIES_INFO = [
  { title: translate('common.timeout'), description: translate('useroverview.userPermission') },
  { title: translate('common.kick'), description: translate('useroverview.userRemoved') },
  { title: translate('common.ban'), description: translate('useroverview.userPermanantly') },
]
