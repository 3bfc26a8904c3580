import { useStableCallback } from 'app/utils/use-stable-callback'
import { useEffect, useImperativeHandle, useRef } from 'react'
import { videoLayer } from './video-layer.web'
import type { VideoPlayerModule } from './video-player.types'

/** Uses the browser's own element: the phones' package doesn't catch a refused `play()` here, nor stop its timer. */
export const { VideoPlayer }: VideoPlayerModule = {
  VideoPlayer({
    ref,
    url,
    isPaused,
    isMuted,
    seekOnLoad,
    onLoadStart,
    onLoad,
    onReadyForDisplay,
    onProgress,
    onError,
    onNeedsPress,
  }) {
    const element = useRef<HTMLVideoElement>(null)
    const seek = (seconds: number) => {
      if (element.current) element.current.currentTime = seconds
    }
    useImperativeHandle(ref, () => ({ seek }), [])

    useEffect(() => {
      const video = element.current
      if (!video) return
      video.src = url
      return () => {
        // A removed element would keep what it has loaded.
        video.removeAttribute('src')
        video.load()
      }
    }, [url])

    const report = useStableCallback(() => {
      const { currentTime = 0, duration = Number.NaN, paused } = element.current ?? {}
      // Some browsers refuse to start it. Others pause it as soon as they know that it has sound.
      if (paused) return onNeedsPress()
      if (Number.isFinite(duration)) onProgress({ currentTime, seekableDuration: duration })
    })
    useEffect(() => {
      if (isPaused) return element.current?.pause()
      element.current?.play().catch(() => {}) // refused, or paused again or removed before it had loaded
      const timer = setInterval(report, 100)
      return () => clearInterval(timer)
    }, [isPaused, report])

    return (
      <video
        ref={element}
        muted={isMuted}
        loop
        playsInline
        preload="auto"
        onLoadStart={onLoadStart}
        onLoadedMetadata={() => {
          if (seekOnLoad) seek(seekOnLoad)
          onLoad?.()
        }}
        onLoadedData={onReadyForDisplay}
        onError={onError}
        style={{ ...videoLayer, objectFit: 'contain' }}
      />
    )
  },
}
