import type { RowChange } from 'app/design-system/components/atoms/list'
import type { ContentStore } from 'app/models/content-store/content-store'

const playable = ['twitch-clip', 'video', 'youtube']

/**
 * Chooses the video that plays on a screen: the first that came into view, and after it the one that has been visible
 * longest. `visible` is the list's own set of video ids, in that order.
 */
export function videoAutoPlayOnVisible(
  changed: readonly Pick<RowChange<unknown>, 'item' | 'isViewable'>[],
  visible: Set<string>,
  contentStore: Pick<ContentStore, 'playingMediaId' | 'setPlayingMediaId'>,
  screenKey: string,
) {
  for (const { item, isViewable } of changed) {
    const { id, type } = item as { id?: string; type?: string | null }
    if (!id || !playable.includes(type ?? '')) continue
    const playing = contentStore.playingMediaId(screenKey)
    if (isViewable) {
      visible.add(id)
      if (!playing) contentStore.setPlayingMediaId(screenKey, id)
    } else {
      visible.delete(id)
      // None plays if the browser refused to start it.
      if (!playing || playing === id) contentStore.setPlayingMediaId(screenKey, [...visible][0] ?? '')
    }
  }
}
