import type { MediaFile } from 'app/api/families/direct-messages'
import type { DMRecord, DMUserRecord } from 'app/api/records/direct-messages'
import type { ShareObject } from 'app/api/records/share-object'
import type { UploadProgress } from 'app/api/transport.types'
import { applySnapshot, flow, getSnapshot } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, okIfGone, send } from '../helpers/call-api'
import { onlyValid, replaceById } from '../helpers/lists'
import { loadUntilAnswered } from '../helpers/retry'
import { setters } from '../helpers/setters'
import type { Conversation } from './direct-message-context'
import { DMMessageModel } from './dm-message'

interface Media {
  key?: string
  file: MediaFile
  text: string
  onProgress?: (progress: UploadProgress) => void
  /** Cancels the upload. */
  signal?: AbortSignal
}

type KnownUsers = Record<string, DMUserRecord> | null | undefined

export const messageActions = (self: Conversation) => {
  /** Matches incoming messages to the user's own by key. A cancelled one that reached the server anyway is deleted. */
  const recognise = ({ id, key, archived }: DMRecord) => {
    const { getContext, settle, takenBack } = self.rootStore.directMessageStore
    if (!key) return
    settle(key)
    if (archived) takenBack.delete(key)
    else if (takenBack.has(key))
      void loadUntilAnswered(
        self,
        `removal of ${id}`,
        async () => (await getContext(self.id)?.removeDM(id)) ?? { kind: 'stale' },
      )
  }

  const put = (message: DMRecord) => {
    const known = self.messages.get(message.id)
    const shared = known?.sharedUserMedia
    if (known) applySnapshot(known, { ...message, sharedUserMedia: shared && getSnapshot(shared) })
    else self.messages.put(message)
    recognise(message)
  }

  return {
    ...setters(self, 'onDMScreen', 'tappedMessageId', 'selectedMessage', 'loadMoreStartBeforeTimestamp'),

    setActiveUsers(users: KnownUsers) {
      replaceById(self.activeUsers, Object.values(users ?? {}), 'user_id')
    },
    setUsers(users: KnownUsers) {
      replaceById(self.users, Object.values(users ?? {}), 'user_id')
    },

    addMessage(message: DMRecord) {
      for (const good of onlyValid(DMMessageModel, [message])) put(good)
    },
    addMessages(messages: Record<string, DMRecord>) {
      for (const good of onlyValid(DMMessageModel, Object.values(messages))) put(good)
    },
    updateMessage(message: DMRecord) {
      if (self.messages.has(message.id)) put(message)
    },

    getUsersForDMContext: flow(function* (): Flow {
      const result = yield* callApiLatest(self, 'users', (api) => api.getUsersForDMContext(self.id))
      if (result.kind === 'ok') replaceById(self.users, result.users, 'user_id')
    }),

    // The results only tell screens of a failure: sent messages arrive through the live database, like all others.
    sendDM: (text: string, key?: string) => send(callApi(self, (api) => api.sendDM(self.id, text, key))),
    sendDMMedia: ({ key, file, text, onProgress, signal }: Media) =>
      send(callApi(self, (api) => api.sendDMMedia(self.id, file, text, { key, onUploadProgress: onProgress, signal }))),
    sendDMSharedPost: (text: string, mediaId: string, key?: string) =>
      send(callApi(self, (api) => api.sendDMSharedPost(self.id, text, mediaId, key))),
    sendDMSharedEvent: (text: string, eventId: string, key?: string) =>
      send(callApi(self, (api) => api.sendDMSharedEvent(self.id, text, eventId, key))),
    sendDMSharedMatchDetails: (text: string, match: ShareObject['data'], key?: string) =>
      send(callApi(self, (api) => api.sendDMSharedMatchDetails(self.id, text, match, key))),
    removeDM: (messageId: string) => send(okIfGone(callApi(self, (api) => api.deleteDM(messageId)))),
  }
}
