import { Button } from 'app/design-system/components/atoms/button'
import { Loader } from 'app/design-system/components/atoms/loader'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { PdfView } from 'app/platform/pdf-view'
import { openLink } from 'app/utils/open-link'
import { useState } from 'react'

/** A PDF with its loading and error states. */
export const PdfDocument = ({ url }: { url: string }) => {
  const [hasFailed, setHasFailed] = useState(false)
  return (
    <LoadingView flex={1} error={hasFailed}>
      <PdfView
        url={url}
        loader={<Loader />}
        onError={() => setHasFailed(true)}
        link={<Button tx="pdfViewerScreen.openDocument" preset="cta_small" onPress={() => void openLink({ url })} />}
      />
    </LoadingView>
  )
}
