import type { MediaFile } from 'app/api/families/direct-messages'
import { observable } from 'mobx'
import { holdWhile } from '../helpers/hold-while'
import type { NewChat, OutgoingMessage } from './outgoing-message'

/** A message that is being written. */
export interface Draft {
  text: string
  media: MediaFile | null
  /** What was picked for it is gone since the app has ended. */
  isMediaLost?: boolean
}

export const emptyDraft: Draft = { text: '', media: null }

/** Stands for a new conversation until it has an id. */
export const placeOf = ({ userIds, isAdminSupport }: NewChat) =>
  [...[...userIds].sort(), ...(isAdminSupport ? ['support'] : [])].join()

/** What isn't in the conversations yet, by the place where it was written. */
export const unsentMessages = () => {
  const drafts = observable.map<string, Draft>({}, { deep: false })
  /** In the order in which they are to arrive. */
  const outgoing = observable.array<OutgoingMessage>([], { deep: false })
  // Texts are saved.
  holdWhile(() => [...drafts.values(), ...outgoing.filter(({ state }) => state !== 'sent')].some(({ media }) => media))
  return {
    drafts,
    outgoing,
    /** The chats of messages that aren't wanted any more, by their keys: the server may have them all the same. */
    takenBack: observable.map<string, string>(),
    /** The ids of new conversations, once their first message has created them. */
    createdChats: observable.map<string, string>(),
    /** Places that the user looks at. */
    placesOnScreen: [] as string[],
  }
}

export type Unsent = ReturnType<typeof unsentMessages>

export const draftActions = ({ drafts, outgoing, takenBack, createdChats, placesOnScreen }: Unsent) => {
  const changeDraft = (place: string, change: Partial<Draft>) => {
    const draft = { ...emptyDraft, ...drafts.get(place), ...change }
    if (draft.text || draft.media || draft.isMediaLost) drafts.set(place, draft)
    else drafts.delete(place)
  }
  /** Back into the field, before what is being written there. */
  const takeBack = ({ text, media }: Draft, place: string) => {
    const since = drafts.get(place) ?? emptyDraft
    changeDraft(place, { text: [text, since.text].filter(Boolean).join('\n'), media: since.media ?? media })
  }
  const moveUnsent = (newPlace: string, id: string) => {
    createdChats.set(newPlace, id)
    const draft = drafts.get(newPlace)
    drafts.delete(newPlace)
    if (draft) takeBack(draft, id)
    outgoing.replace(outgoing.map((one) => (one.place === newPlace ? { ...one, place: id, newChat: undefined } : one)))
  }
  return {
    changeDraft,
    /** The first message has created its conversation. */
    moveUnsent,
    /** The same for one that somebody else has begun meanwhile. */
    adoptUnsent(chat: NewChat, id: string) {
      const place = placeOf(chat)
      if (drafts.has(place) || outgoing.some((one) => one.place === place)) moveUnsent(place, id)
    },
    takeBack({ _id }: OutgoingMessage) {
      const message = outgoing.find((one) => one._id === _id)
      if (!message) return // pressed twice
      outgoing.remove(message)
      if (!message.newChat) takenBack.set(_id, message.place)
      takeBack(message, message.place)
    },
    /** Its chat shows it. */
    settle(key: string) {
      const message = outgoing.find(({ _id }) => _id === key)
      if (message) outgoing.remove(message)
    },
    /** The conversation is gone. */
    forgetUnsent(id: string) {
      drafts.delete(id)
      outgoing.replace(outgoing.filter(({ place }) => place !== id))
      for (const [newPlace, created] of createdChats) if (created === id) createdChats.delete(newPlace)
    },
    /** Whoever looks there needs no other notice of a failure. Returns how to stop. */
    watchPlace(place: string) {
      placesOnScreen.push(place)
      return () => void placesOnScreen.splice(placesOnScreen.indexOf(place), 1)
    },
    clearUnsent() {
      drafts.clear()
      outgoing.clear()
      takenBack.clear()
      createdChats.clear()
    },
  }
}
