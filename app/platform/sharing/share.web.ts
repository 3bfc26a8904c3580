import { copyText } from './clipboard'
import type { Sharing } from './share.types'

/** Most desktop browsers have no share sheet: copy to the clipboard instead. */
async function share(text: string, data: ShareData) {
  if (navigator.share) {
    await navigator.share(data)
    return 'shared'
  }
  if (!(await copyText(text))) throw new Error('Neither a share sheet nor a clipboard')
  return 'copied'
}

export const { hasShareSheet, shareAddress, shareText }: Sharing = {
  hasShareSheet: 'share' in navigator,
  shareAddress: (url) => share(url, { url }),
  shareText: (text, title) => share(text, { title, text }),
}
