import type { ReactNode, Ref } from 'react'

export interface WebPageHandle {
  /** Calls a function of the page, as in "seekTo(12)". */
  run(call: string): void
}

interface Props {
  ref?: Ref<WebPageHandle>
  url: string
  title: string
  /** Text that the page has posted. */
  onMessage: (text: string) => void
  onError: () => void
}

export interface WebPageModule {
  /** A page that fills its parent, plays media by itself and takes no touches. */
  WebPage(props: Props): ReactNode
}
