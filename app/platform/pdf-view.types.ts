import type { ReactElement, ReactNode } from 'react'

interface PdfViewProps {
  url: string
  /** Shows until the document does. */
  loader: ReactElement
  onError: () => void
}

export interface PdfViewModule {
  /** Fills its place with the document, loaded anew each time. */
  PdfView(props: PdfViewProps): ReactNode
}
