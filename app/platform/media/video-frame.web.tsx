import { useEffect, useRef } from 'react'
import type { VideoFrameModule } from './video-frame.types'
import { videoLayer } from './video-layer.web'

export const { VideoFrame }: VideoFrameModule = {
  VideoFrame({ uri, fit, onLoadEnd }) {
    const element = useRef<HTMLVideoElement>(null)
    useEffect(() => {
      const video = element.current
      if (!video) return
      video.src = `${uri}#t=0.001` // Safari draws nothing before a seek
      return () => {
        // A removed element would keep what it has loaded.
        video.removeAttribute('src')
        video.load()
      }
    }, [uri])
    return (
      <video
        ref={element}
        muted
        playsInline
        preload="metadata"
        onLoadedData={onLoadEnd}
        onError={onLoadEnd}
        style={{ ...videoLayer, objectFit: fit }}
      />
    )
  },
}
