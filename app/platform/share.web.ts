import { copyText } from './clipboard'
import type { Sharing } from './share.types'

/** Most desktop browsers have no share sheet: there the address goes to the clipboard. */
export const { shareAddress }: Sharing = {
  async shareAddress(address) {
    if (navigator.share) return navigator.share({ url: address })
    if (!(await copyText(address))) throw new Error('Neither a share sheet nor a clipboard')
  },
}
