import { type Instance, types } from 'mobx-state-tree'
import { safeBoolean, safeNumber } from '../helpers/fields'
import { setters } from '../helpers/setters'

export const DEFAULT_VIDEO_ASPECT_RATIO = 16 / 9

/** How one video plays on one screen: shared by its player, the controls over it and its full-screen view. */
export const VideoContextModel = types
  .model('VideoContextModel', {
    /** Id of the post or message. */
    id: types.string,
    routeKey: types.string,
    showControls: safeBoolean(),
    isPlaying: safeBoolean(),
    /** It has played on this screen at least once. */
    wasPlaying: safeBoolean(),
    /** The user wants to enter or leave full screen, and the player hasn't reacted yet. */
    fullScreenPressed: safeBoolean(),
    isFullScreen: safeBoolean(),
    width: safeNumber(null),
    height: safeNumber(null),
    isLoading: safeBoolean(),
    isSeeking: safeBoolean(),
    // Seconds.
    currentTime: 0,
    currentTimeFloor: 0,
    totalTime: 0,
  })
  /** Number of mounted players: a screen that shows the same media twice has two for this model. */
  .volatile(() => ({ playerCount: 0 }))
  .views((self) => ({
    get aspectRatio() {
      return self.width && self.height ? self.width / self.height : DEFAULT_VIDEO_ASPECT_RATIO
    },
    get shouldShowVideo() {
      return Boolean(self.isPlaying || self.wasPlaying)
    },
  }))
  .actions((self) =>
    setters(
      self,
      'showControls',
      'isPlaying',
      'wasPlaying',
      'fullScreenPressed',
      'isFullScreen',
      'isLoading',
      'isSeeking',
    ),
  )
  .actions((self) => ({
    addPlayer: () => ++self.playerCount,
    removePlayer: () => --self.playerCount,
    setCurrentTime(seconds: number) {
      self.currentTime = seconds
      self.currentTimeFloor = Math.floor(seconds)
    },
  }))
  .actions((self) => ({
    updateProgress({ currentTime, seekableDuration }: { currentTime: number; seekableDuration: number }) {
      self.setCurrentTime(currentTime)
      self.totalTime = Math.floor(seekableDuration)
    },
  }))

export interface VideoContext extends Instance<typeof VideoContextModel> {}
