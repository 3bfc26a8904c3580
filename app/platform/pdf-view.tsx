import { Loader } from 'app/design-system/components/atoms/loader'
import { StyleSheet } from 'react-native'
import Pdf from 'react-native-pdf'
import type { PdfViewModule } from './pdf-view.types'

export const { PdfView }: PdfViewModule = {
  PdfView: ({ url }) => (
    <Pdf
      source={{ uri: url, cache: false }}
      trustAllCerts={false}
      renderActivityIndicator={() => <Loader />}
      style={styles.fill}
    />
  ),
}

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } })
