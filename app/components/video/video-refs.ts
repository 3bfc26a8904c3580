import type { VideoContext } from 'app/models/content-store/video-context'
import type { VideoHandle } from 'app/platform/media/video-player.types'
import { isAlive } from 'mobx-state-tree'
import { createRef, type RefObject, useEffect, useState } from 'react'

const CONTROLS_HIDE_AFTER = 3000

/** The players of one video, inline and in full screen, and the state of their controls. */
export interface VideoRefs {
  regularVideoRef: RefObject<VideoHandle | null>
  fullScreenVideoRef: RefObject<VideoHandle | null>
  showControlsTimeoutRef: { current?: ReturnType<typeof setTimeout> }
  /** The keyboard's focus is on the controls, which then stay visible. */
  hasFocusRef: { current: boolean }
}

export function useVideoRefs(): VideoRefs {
  const [refs] = useState(() => ({
    regularVideoRef: createRef<VideoHandle>(),
    fullScreenVideoRef: createRef<VideoHandle>(),
    showControlsTimeoutRef: {},
    hasFocusRef: { current: false },
  }))
  useEffect(() => () => keepControls(refs), [refs])
  return refs
}

export const keepControls = ({ showControlsTimeoutRef: timer }: VideoRefs) => clearTimeout(timer.current)

/** The buttons hide 3 seconds after the last touch. */
export function hideControlsLater(refs: VideoRefs, model: VideoContext) {
  keepControls(refs)
  refs.showControlsTimeoutRef.current = setTimeout(() => {
    if (isAlive(model) && !refs.hasFocusRef.current) model.setShowControls(false)
  }, CONTROLS_HIDE_AFTER)
}
