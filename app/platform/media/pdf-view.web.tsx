import { useStableCallback } from 'app/utils/use-stable-callback'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PdfViewModule } from './pdf-view.types'

/** An iframe doesn't report errors. Where another host only answers opaquely, the document counts as found. */
const isThere = (url: string) =>
  fetch(url, { method: 'HEAD' })
    .catch(() => fetch(url, { method: 'HEAD', mode: 'no-cors' }))
    .then(
      ({ ok, type }) => ok || type === 'opaque',
      () => false,
    )

/** The browser's PDF viewer without its toolbar. It is transparent until the document has loaded. */
export const { PdfView }: PdfViewModule = {
  PdfView({ url, loader, onError, link }) {
    const tellError = useStableCallback(onError)
    useEffect(() => void isThere(url).then((is) => !is && tellError()), [url, tellError])
    if (!navigator.pdfViewerEnabled) return <View style={styles.link}>{link}</View> // most mobile browsers
    return (
      <>
        <View style={styles.loader}>{loader}</View>
        <iframe title="PDF" src={`${url}#toolbar=0&navpanes=0&view=FitH`} style={{ flex: 1, border: 0 }} />
      </>
    )
  },
}

const styles = StyleSheet.create({
  link: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loader: { ...StyleSheet.absoluteFill, zIndex: -1, alignItems: 'center', justifyContent: 'center' },
})
