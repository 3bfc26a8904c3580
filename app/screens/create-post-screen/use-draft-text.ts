import type { UserMediaRecord } from 'app/api/records/posts'
import { useStores } from 'app/models/root-store/root-store-context'
import { applySnapshot, getSnapshot } from 'mobx-state-tree'
import { useEffect } from 'react'

/** Pages that are open, the topmost last. */
const openPages: object[] = []

/** The text that is being written. A page opened over another one, as from a notification, lays aside that one's. */
export function useDraftText(post?: UserMediaRecord) {
  const text = useStores().mediaStore.createPostScreenTextWithEntities
  useEffect(() => {
    const page = {}
    const below = getSnapshot(text)
    openPages.push(page)
    applySnapshot(text, { text: post?.text ?? '', entities: post?.text_entities ?? [] })
    return () => {
      const isOnTop = openPages.at(-1) === page
      openPages.splice(openPages.indexOf(page), 1)
      if (isOnTop) applySnapshot(text, openPages.length ? below : {})
    }
  }, [])
  return text
}
