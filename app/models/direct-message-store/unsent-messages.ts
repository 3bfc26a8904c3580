import type { MediaFile } from 'app/api/families/direct-messages'
import { observable } from 'mobx'
import { holdWhile } from '../helpers/hold-while'
import type { NewChat, OutgoingMessage } from './outgoing-message'

export interface Draft {
  text: string
  media: MediaFile | null
  /** The picked file was lost when the app closed. */
  isMediaLost?: boolean
}

export const emptyDraft: Draft = { text: '', media: null }

/** Identifies a new conversation until it has an id. */
export const placeOf = ({ userIds, isAdminSupport }: NewChat) =>
  [...[...userIds].sort(), ...(isAdminSupport ? ['support'] : [])].join()

/** Drafts and outgoing messages. Their "place" is the conversation's id, or `placeOf` a new one. */
export const unsentMessages = () => {
  const drafts = observable.map<string, Draft>({}, { deep: false })
  /** In sending order. */
  const outgoing = observable.array<OutgoingMessage>([], { deep: false })
  // Only media would be lost: texts are saved.
  holdWhile(() => [...drafts.values(), ...outgoing.filter(({ state }) => state !== 'sent')].some(({ media }) => media))
  return {
    drafts,
    outgoing,
    /** Cancelled messages that may have reached the server anyway: their conversation's id by message key. */
    takenBack: observable.map<string, string>(),
    /** Ids of new conversations that now exist, by their former place. */
    createdChats: observable.map<string, string>(),
    /** Places whose chat is on screen. */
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
  /** Puts the message back into the input field, ahead of the current draft. */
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
    /** Moves unsent messages into the conversation that the first of them has created. */
    moveUnsent,
    /** The same for a conversation that another member has started in the meantime. */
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
    /** Removes a message that its chat now shows. */
    settle(key: string) {
      const message = outgoing.find(({ _id }) => _id === key)
      if (message) outgoing.remove(message)
    },
    /** For a conversation that no longer exists. */
    forgetUnsent(id: string) {
      drafts.delete(id)
      outgoing.replace(outgoing.filter(({ place }) => place !== id))
      for (const [newPlace, created] of createdChats) if (created === id) createdChats.delete(newPlace)
    },
    /** While a place is watched, its failures show no alert: the chat shows them. Returns the unsubscribe function. */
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
