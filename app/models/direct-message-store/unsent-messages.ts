import type { MediaFile } from 'app/api/families/direct-messages'
import type { Problem } from 'app/api/result'
import { observable } from 'mobx'
import { holdWhile } from '../helpers/hold-while'
import type { ListedMessage } from './dm-message'

/** A message that is being written. */
export interface Draft {
  text: string
  media: MediaFile | null
}

export const emptyDraft: Draft = { text: '', media: null }

/** The people of a conversation that its first message creates. */
export interface NewChat {
  userIds: string[]
  isAdminSupport: boolean
}

/** Stands for a new conversation until it has an id. */
export const placeOf = ({ userIds, isAdminSupport }: NewChat) =>
  [...[...userIds].sort(), ...(isAdminSupport ? ['support'] : [])].join()

/** A message that was sent, until the live database shows it. It is replaced when it changes, as all in the chat list. */
export interface OutgoingMessage extends ListedMessage {
  originalDMMessage?: undefined
  /** The conversation's id, or what stands for a new one. */
  place: string
  newChat?: NewChat
  createdAt: Date
  media: MediaFile | null
  /** It waits for the user, and all that was written after it waits, too. */
  failure?: Problem
  /** It may have arrived without an answer. */
  isUncertain?: boolean
}

export const isOutgoing = (message: ListedMessage): message is OutgoingMessage => !message.originalDMMessage

/** What isn't in the conversations yet, by the place where it was written. */
export const unsentMessages = () => {
  const drafts = observable.map<string, Draft>({}, { deep: false })
  /** In the order in which they were written. */
  const outgoing = observable.array<OutgoingMessage>([], { deep: false })
  holdWhile(() => drafts.size + outgoing.length > 0)
  return {
    drafts,
    outgoing,
    /** The ids of new conversations, once their first message has created them. */
    createdChats: observable.map<string, string>(),
    /** Places that the user looks at. */
    placesOnScreen: [] as string[],
  }
}

type Unsent = ReturnType<typeof unsentMessages>

export const draftActions = ({ drafts, outgoing, createdChats, placesOnScreen }: Unsent) => {
  const changeDraft = (place: string, change: Partial<Draft>) => {
    const draft = { ...emptyDraft, ...drafts.get(place), ...change }
    if (draft.text || draft.media) drafts.set(place, draft)
    else drafts.delete(place)
  }
  /** Back into the field, before what is being written there. */
  const takeBack = ({ text, media }: Draft, place: string) => {
    const since = drafts.get(place) ?? emptyDraft
    changeDraft(place, { text: [text, since.text].filter(Boolean).join('\n'), media: media ?? since.media })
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
    takeBackMessage(message: OutgoingMessage) {
      outgoing.remove(message)
      takeBack(message, message.place)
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
      createdChats.clear()
    },
  }
}
