import { StyleSheet } from 'react-native'
import Pdf from 'react-native-pdf'
import type { PdfViewModule } from './pdf-view.types'

export const { PdfView }: PdfViewModule = {
  PdfView: ({ url, loader, onError }) => (
    <Pdf
      source={{ uri: url, cache: false }}
      trustAllCerts={false}
      renderActivityIndicator={() => loader}
      onError={onError}
      style={styles.fill}
    />
  ),
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
