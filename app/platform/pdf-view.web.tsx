import { Loader } from 'app/design-system/components/atoms/loader'
import { StyleSheet, View } from 'react-native'
import type { PdfViewModule } from './pdf-view.types'

/** The browser's own viewer, with nothing around the document. It is clear until it has something to show. */
export const { PdfView }: PdfViewModule = {
  PdfView: ({ url }) => (
    <View style={styles.fill}>
      <View style={styles.loader}>
        <Loader />
      </View>
      <iframe title="PDF" src={`${url}#toolbar=0&navpanes=0&view=FitH`} style={{ flex: 1, width: '100%', border: 0 }} />
    </View>
  ),
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, zIndex: -1, alignItems: 'center', justifyContent: 'center' },
})
