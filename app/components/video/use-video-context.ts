import { useIsFocused } from '@react-navigation/native'
import { ScreenContext } from 'app/components/screen/screen-context'
import type { VideoContext } from 'app/models/content-store/video-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { useIsAppActive } from 'app/platform/lifecycle/app-state'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { isAlive } from 'mobx-state-tree'
import { use, useEffect, useState } from 'react'

/** The state of a video on this screen, kept as long as one of its players is mounted. */
export function useVideoContext(id: string, size: { width?: number | null; height?: number | null }): VideoContext {
  const { contentStore } = useStores()
  const { key } = use(ScreenContext)
  const getModel = useStableCallback(() => contentStore.getOrCreateVideoContextModel(id, key, size))
  const [model, setModel] = useState(() => contentStore.getOrCreateVideoContextModel(id, key, size))

  useEffect(() => {
    const held = getModel()
    held.addPlayer()
    setModel(held)
    return () => {
      if (isAlive(held) && held.removePlayer() === 0) contentStore.removeVideoContextModel(id, key)
    }
  }, [contentStore, id, key, getModel])
  return model
}

/**
 * Plays the screen's chosen video, while that screen is on top and the app is in use. In feeds `videoAutoPlayOnVisible`
 * chooses it.
 */
export function usePlayback(model: VideoContext) {
  const { contentStore } = useStores()
  const isFocused = useIsFocused()
  const isAppActive = useIsAppActive()
  const { id, routeKey } = model
  const isChosen = contentStore.playingMediaId(routeKey) === id
  const shouldPlay = isFocused && isAppActive && isChosen && !contentStore.videosPaused

  useEffect(() => {
    if (!isAlive(model) || shouldPlay === model.isPlaying) return
    if (shouldPlay) {
      contentStore.setUserContentViewed('user-media', id)
      model.setWasPlaying(true)
    }
    model.setIsPlaying(shouldPlay)
  }, [shouldPlay, model, id, contentStore])

  // A page that opens on its own, e.g. from a notification, must not stay behind a full-screen video.
  useEffect(() => {
    if (!isFocused && model.isFullScreen) model.setFullScreenPressed(true)
  }, [isFocused, model])
}
