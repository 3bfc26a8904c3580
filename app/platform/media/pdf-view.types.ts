import type { ReactElement, ReactNode } from 'react'

interface PdfViewProps {
  url: string
  /** Shown while the document loads. */
  loader: ReactElement
  onError: () => void
  /** A link to it, shown by browsers that can't show the document. */
  link: ReactElement
}

export interface PdfViewModule {
  /** A PDF that fills its parent. Phones never cache it. */
  PdfView(props: PdfViewProps): ReactNode
}
