import { type CSSProperties, useImperativeHandle, useRef } from 'react'
import { useFrameMessages } from './frame-messages.web'
import type { WebPageModule } from './web-page.types'

/** No code can be run in another site's frame, so the page gets its calls as messages. */
export const { WebPage }: WebPageModule = {
  WebPage({ ref, url, title, onMessage }) {
    const frame = useRef<HTMLIFrameElement>(null)
    useImperativeHandle(ref, () => ({ run: (call) => frame.current?.contentWindow?.postMessage(call, '*') }), [])
    useFrameMessages(frame, onMessage)
    return <iframe ref={frame} title={title} src={url} allow="autoplay" tabIndex={-1} style={fill} />
  },
}

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  border: 0,
  pointerEvents: 'none',
}
