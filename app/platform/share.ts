import { Share } from 'react-native'
import { IS_IOS } from './constants'
import type { Sharing } from './share.types'

export const { hasShareSheet, shareAddress, shareText }: Sharing = {
  hasShareSheet: true,
  async shareAddress(address) {
    await Share.share(IS_IOS ? { url: address } : { message: address })
    return 'shared'
  },
  async shareText(message, title) {
    await Share.share({ title, message })
    return 'shared'
  },
}
