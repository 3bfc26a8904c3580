import { Loader } from 'app/design-system/components/atoms/loader'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { PdfView } from 'app/platform/pdf-view'
import { useState } from 'react'

/** A PDF with its loading and error states. */
export const PdfDocument = ({ url }: { url: string }) => {
  const [hasFailed, setHasFailed] = useState(false)
  return (
    <LoadingView flex={1} error={hasFailed}>
      <PdfView url={url} loader={<Loader />} onError={() => setHasFailed(true)} />
    </LoadingView>
  )
}
