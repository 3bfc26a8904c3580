import type { TextWithEntitiesModel } from 'app/models/records/text-with-entities'
import { useStores } from 'app/models/root-store/root-store-context'
import { applySnapshot, getSnapshot, type SnapshotIn } from 'mobx-state-tree'
import { useEffect } from 'react'

/** The topmost last. `draft` is the text that was laid aside when another page opened over this one. */
const openPages: { draft: SnapshotIn<typeof TextWithEntitiesModel> }[] = []

/** The text that is being written. A page opened over another one, as from a notification, lays aside that one's. */
export function useDraftText(given: SnapshotIn<typeof TextWithEntitiesModel>) {
  const text = useStores().mediaStore.createPostScreenTextWithEntities
  useEffect(() => {
    const page = { draft: {} }
    const below = openPages.at(-1)
    if (below) below.draft = getSnapshot(text)
    openPages.push(page)
    applySnapshot(text, given)
    return () => {
      const isOnTop = openPages.at(-1) === page
      openPages.splice(openPages.indexOf(page), 1)
      if (isOnTop) applySnapshot(text, openPages.at(-1)?.draft ?? {})
    }
  }, [])
  return text
}
