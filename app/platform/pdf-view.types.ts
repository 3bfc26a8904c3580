import type { ReactNode } from 'react'

export interface PdfViewModule {
  /** Fills its place with the document, loaded anew each time. */
  PdfView(props: { url: string }): ReactNode
}
