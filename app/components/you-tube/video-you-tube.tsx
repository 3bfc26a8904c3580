import { WEB_PREVIEW_URL } from 'app/config/build-config'
import type { VideoHandle, VideoProgress } from 'app/platform/media/video-player.types'
import { WebPage } from 'app/platform/media/web-page'
import type { WebPageHandle } from 'app/platform/media/web-page.types'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { clipProgress, readMessage, youTubePageUrl } from './page-messages'

/** Milliseconds after which a page without a player counts as failed. */
const PATIENCE = 20_000

export interface YouTubeVideoData {
  youtubeEmbedUrl: string
  /** The clip's bounds within the whole video. */
  startSeconds?: number | null
  endSeconds?: number | null
}

interface VideoYouTubeProps extends YouTubeVideoData {
  /** Positions count from the start of the clip. */
  ref?: Ref<VideoHandle>
  style?: StyleProp<ViewStyle>
  paused: boolean
  muted: boolean
  progressUpdateInterval?: number
  seekOnLoad?: number
  onLoadStart?: () => void
  onLoad?: () => void
  onProgress?: (progress: VideoProgress & { playableDuration: number }) => void
  onError?: () => void
}

/** A YouTube video, embedded by a page on the web preview's site. Has the same events as a video file. */
export function VideoYouTube({
  ref,
  style,
  youtubeEmbedUrl,
  startSeconds,
  endSeconds,
  paused,
  muted,
  progressUpdateInterval = 250,
  seekOnLoad,
  onLoadStart,
  onLoad,
  onProgress,
  onError,
}: VideoYouTubeProps) {
  const page = useRef<WebPageHandle>(null)
  const [isReady, setIsReady] = useState(false)
  const run = (call: string) => page.current?.run(call)
  const clip = { startSeconds, endSeconds }

  const seek = useStableCallback((seconds: number) => run(`seekTo(${seconds + (startSeconds ?? 0)})`))
  useImperativeHandle(ref, () => ({ seek }), [seek])

  const applyState = useStableCallback(() => {
    run(paused ? 'pauseVideo()' : 'playVideo()')
    run(muted ? 'mute()' : 'unMute()')
  })
  useEffect(applyState, [paused, muted])

  const poll = useStableCallback(() => {
    if (onProgress) run('getPlayerState()')
  })
  useEffect(() => {
    const timer = setInterval(poll, progressUpdateInterval)
    return () => clearInterval(timer)
  }, [poll, progressUpdateInterval])

  const tellError = useStableCallback(() => onError?.())
  useEffect(() => {
    if (isReady) return
    const timer = setTimeout(tellError, PATIENCE)
    return () => clearTimeout(timer)
  }, [isReady, tellError])

  const receive = (text: string) => {
    const message = readMessage(text)
    if (message.kind === 'onYouTubeIframeAPIReady') onLoadStart?.()
    if (message.kind === 'onPlayerReady') {
      onLoad?.()
      if (seekOnLoad) seek(seekOnLoad)
      setIsReady(true)
      run('getPlayerState()')
      applyState()
    }
    if (message.kind === 'playerState' && isReady && !paused) onProgress?.(clipProgress(message, clip))
    if (message.kind === 'error') onError?.()
  }
  return (
    <View style={style}>
      <WebPage
        ref={page}
        url={youTubePageUrl(WEB_PREVIEW_URL, youtubeEmbedUrl, clip)}
        title="YouTube"
        onMessage={receive}
        onError={tellError}
      />
    </View>
  )
}
