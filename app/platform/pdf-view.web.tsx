import { Loader } from 'app/design-system/components/atoms/loader'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PdfViewModule } from './pdf-view.types'

/** A frame never tells of a failure. What another site answers stays hidden too, and counts as a document. */
const isThere = (url: string) =>
  fetch(url, { method: 'HEAD', mode: 'no-cors' }).then(
    ({ ok, type }) => ok || type === 'opaque',
    () => false,
  )

/** The browser's own viewer, with nothing around the document. It is clear until it has something to show. */
export const { PdfView }: PdfViewModule = {
  PdfView({ url }) {
    const [hasFailed, setHasFailed] = useState(false)
    useEffect(() => void isThere(url).then((is) => setHasFailed(!is)), [url])
    return (
      <LoadingView flex={1} error={hasFailed}>
        <View style={styles.loader}>
          <Loader />
        </View>
        <iframe title="PDF" src={`${url}#toolbar=0&navpanes=0&view=FitH`} style={{ flex: 1, border: 0 }} />
      </LoadingView>
    )
  },
}

const styles = StyleSheet.create({
  loader: { ...StyleSheet.absoluteFill, zIndex: -1, alignItems: 'center', justifyContent: 'center' },
})
