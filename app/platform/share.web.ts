import { copyText } from './clipboard'
import type { Sharing } from './share.types'

async function copy(text: string) {
  if (!(await copyText(text))) throw new Error('Neither a share sheet nor a clipboard')
}

/** Most desktop browsers have no share sheet: copy to the clipboard instead. */
export const { shareAddress, shareText }: Sharing = {
  async shareAddress(address) {
    if (navigator.share) await navigator.share({ url: address })
    else await copy(address)
  },
  async shareText(text, title) {
    if (!navigator.share) {
      await copy(text)
      return 'copied'
    }
    await navigator.share({ title, text })
    return 'shared'
  },
}
