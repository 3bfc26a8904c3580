import { Share, type ShareContent } from 'react-native'
import { IS_IOS } from '../constants'
import type { Sharing } from './share.types'

/** Android doesn't report whether the user shared or cancelled. */
async function share(content: ShareContent) {
  const { action } = await Share.share(content)
  if (action === Share.dismissedAction) throw new Error('Closed without a choice')
  return 'shared' as const
}

export const { hasShareSheet, shareAddress, shareText }: Sharing = {
  hasShareSheet: true,
  shareAddress: (address) => share(IS_IOS ? { url: address } : { message: address }),
  shareText: (message, title) => share({ title, message }),
}
