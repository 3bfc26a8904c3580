import { type Draft, emptyDraft } from 'app/models/direct-message-store/unsent-messages'
import { useStores } from 'app/models/root-store/root-store-context'

/** The conversation's draft, which outlives its page. Call it in an observer. */
export function useDraft(place: string) {
  const { directMessageStore } = useStores()
  const draft = directMessageStore.drafts.get(place) ?? emptyDraft
  return [
    draft,
    (change: Partial<Draft>) => directMessageStore.changeDraft(place, { isMediaLost: false, ...change }),
  ] as const
}
