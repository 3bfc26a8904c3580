import { Button } from 'app/design-system/components/atoms/button'
import { Failure } from 'app/design-system/components/atoms/failure'
import { Loader } from 'app/design-system/components/atoms/loader'
import { openLink } from 'app/platform/links/open-link'
import { PdfView } from 'app/platform/media/pdf-view'
import { useState } from 'react'
import { View } from 'react-native'

/** A PDF with its loading and error states. */
export const PdfDocument = ({ url }: { url: string }) => {
  const [hasFailed, setHasFailed] = useState(false)
  if (hasFailed) return <Failure onRetry={() => setHasFailed(false)} />
  return (
    <View style={{ flex: 1 }}>
      <PdfView
        url={url}
        loader={<Loader />}
        onError={() => setHasFailed(true)}
        link={<Button tx="pdfViewerScreen.openDocument" preset="cta_small" onPress={() => void openLink({ url })} />}
      />
    </View>
  )
}
