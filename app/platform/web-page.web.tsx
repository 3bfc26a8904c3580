import { useEvent } from 'app/utils/use-event'
import { type CSSProperties, useEffect, useImperativeHandle, useRef } from 'react'
import type { WebPageModule } from './web-page.types'

/** No code can be run in another site's frame, so the page gets its calls as messages. */
export const { WebPage }: WebPageModule = {
  WebPage({ ref, url, title, onMessage }) {
    const frame = useRef<HTMLIFrameElement>(null)
    useImperativeHandle(ref, () => ({ run: (call) => frame.current?.contentWindow?.postMessage(call, '*') }), [])

    const receive = useEvent(({ source, data }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow && typeof data === 'string') onMessage(data)
    })
    useEffect(() => {
      window.addEventListener('message', receive)
      return () => window.removeEventListener('message', receive)
    }, [receive])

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
