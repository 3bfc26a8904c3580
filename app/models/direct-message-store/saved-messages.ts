import { isRecord } from 'app/utils/is-record'
import { types } from 'mobx-state-tree'
import type { OutgoingMessage } from './outgoing-message'
import type { Draft, Unsent } from './unsent-messages'

type SavedMessage = Omit<OutgoingMessage, 'createdAt'> & { createdAt: number }

export interface SavedMessages {
  drafts: Record<string, Draft>
  outgoing: SavedMessage[]
  takenBack?: [key: string, place: string][]
}

const isListOf = (fits: (item: unknown) => boolean, value: unknown) => Array.isArray(value) && value.every(fits)

/** Rejects data that is damaged, or was saved in another version's format. */
export const SavedMessagesModel = types.refinement(
  types.frozen<SavedMessages>(),
  (saved) =>
    isRecord(saved?.drafts) &&
    Object.values(saved.drafts).every(isRecord) &&
    isListOf(isRecord, saved.outgoing) &&
    isListOf(Array.isArray, saved.takenBack ?? []),
)

/** Without media: browsers lose picked files with the page, and phones delete their copies. */
export const saveUnsent = ({ drafts, outgoing, takenBack }: Unsent): SavedMessages => ({
  drafts: Object.fromEntries(
    [...drafts].map(([place, { text, media, isMediaLost }]) => [
      place,
      { text, media: null, isMediaLost: isMediaLost || !!media },
    ]),
  ),
  outgoing: outgoing
    .filter(({ state }) => state !== 'sent')
    .map((one) => ({ ...one, createdAt: one.createdAt.getTime(), media: null, image: false, video: false })),
  takenBack: [...takenBack],
})

/** A failed message stays in its chat. If there is no chat yet, `afterUserSet` reports it in an alert. */
const restore = (saved: SavedMessage): OutgoingMessage => {
  const isKept = saved.state === 'failed' && !saved.newChat
  return { ...saved, createdAt: new Date(saved.createdAt), state: isKept ? 'failed' : 'saved' }
}

export const restoreUnsent = ({ drafts, outgoing, takenBack }: Unsent, saved: SavedMessages) => {
  drafts.replace(saved.drafts)
  outgoing.replace(saved.outgoing.map(restore))
  takenBack.replace(saved.takenBack ?? [])
}
