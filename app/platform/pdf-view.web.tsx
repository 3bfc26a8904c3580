import type { PdfViewModule } from './pdf-view.types'

/** The browser's own viewer, with nothing around the document. */
export const { PdfView }: PdfViewModule = {
  PdfView: ({ url }) => (
    <iframe title="PDF" src={`${url}#toolbar=0&navpanes=0&view=FitH`} style={{ flex: 1, width: '100%', border: 0 }} />
  ),
}
