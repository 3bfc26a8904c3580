import { Loader } from 'app/design-system/components/atoms/loader'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import Pdf from 'react-native-pdf'
import type { PdfViewModule } from './pdf-view.types'

export const { PdfView }: PdfViewModule = {
  PdfView({ url }) {
    const [hasFailed, setHasFailed] = useState(false)
    return (
      <LoadingView flex={1} error={hasFailed}>
        <Pdf
          source={{ uri: url, cache: false }}
          trustAllCerts={false}
          renderActivityIndicator={() => <Loader />}
          onError={() => setHasFailed(true)}
          style={styles.fill}
        />
      </LoadingView>
    )
  },
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
