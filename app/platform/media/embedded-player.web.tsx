import { type CSSProperties, useRef } from 'react'
import type { EmbeddedPlayerModule } from './embedded-player.types'
import { useFrameMessages } from './frame-messages.web'

export const { EmbeddedPlayer }: EmbeddedPlayerModule = {
  EmbeddedPlayer({ url, title, onMessage }) {
    const frame = useRef<HTMLIFrameElement>(null)
    useFrameMessages(frame, onMessage)
    return (
      <iframe
        ref={frame}
        title={title}
        src={url}
        allowFullScreen
        allow="encrypted-media; fullscreen"
        referrerPolicy="strict-origin-when-cross-origin" // YouTube refuses to play without a referrer
        onLoad={() => frame.current?.contentWindow?.postMessage('{"event":"listening"}', '*')}
        style={fill}
      />
    )
  },
}

const fill: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 }
