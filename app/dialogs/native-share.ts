import { shareAddress } from 'app/platform/sharing/share'
import { debounce } from 'app/utils/debounce'
import { showGeneralAlert } from './alerts'

interface Options {
  url?: string | null
  errorTx?: Parameters<typeof showGeneralAlert>[0]['titleTx']
  onError?: (message: string) => void
}

interface Metrics {
  recordMetric(kind: 'DidNativeShare', data: Record<string, string>): Promise<unknown>
}

/** Opens the system's share sheet. Debounced, so that a double press opens only one. */
export const openNativeShareSheetForUrl = debounce(
  ({ url, errorTx = 'shareSheet.sharingError', onError }: Options, api: Metrics) => {
    if (url) {
      // A sheet that was closed without a choice rejects too.
      shareAddress(url).then(
        (outcome) => {
          if (outcome === 'copied') showGeneralAlert({ titleTx: 'mediaActionMenu.linkCopied', messageText: url })
          void api.recordMetric('DidNativeShare', { url })
        },
        () => {},
      )
      return
    }
    showGeneralAlert({ titleTx: errorTx })
    onError?.('No URL provided')
  },
  { wait: 1000 },
)
