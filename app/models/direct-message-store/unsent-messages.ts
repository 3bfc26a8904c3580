import type { MediaFile } from 'app/api/families/direct-messages'
import { observable } from 'mobx'

/** A message that is being written. */
export interface Draft {
  text: string
  media: MediaFile | null
}

export const emptyDraft: Draft = { text: '', media: null }

/** Neither of them may be lost. */
export const joinDrafts = (one: Draft, other: Draft): Draft => ({
  text: [one.text, other.text].filter(Boolean).join('\n'),
  media: one.media ?? other.media,
})

/** What couldn't be sent, by conversation, until the row to write in takes it back. */
export const unsentMessages = () => ({ unsent: observable.map<string, Draft>({}, { deep: false }) })

export const unsentActions = ({ unsent }: ReturnType<typeof unsentMessages>) => ({
  keepUnsent(place: string, draft: Draft) {
    unsent.set(place, joinDrafts(unsent.get(place) ?? emptyDraft, draft))
  },
  takeUnsent(place: string) {
    const draft = unsent.get(place)
    unsent.delete(place)
    return draft
  },
})
