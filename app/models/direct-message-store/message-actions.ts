import type { MediaFile } from 'app/api/families/direct-messages'
import type { DMRecord, DMUserRecord } from 'app/api/records/direct-messages'
import type { ShareObject } from 'app/api/records/share-object'
import type { Result } from 'app/api/result'
import type { UploadProgress } from 'app/api/transport.types'
import { applySnapshot, flow, getSnapshot } from 'mobx-state-tree'
import { askLatest, type Flow, type Stale } from '../helpers/ask'
import { change } from '../helpers/change'
import { fitting, replaceById } from '../helpers/lists'
import { setters } from '../helpers/setters'
import type { Conversation } from './direct-message-context'
import { DMMessageModel } from './dm-message'
import { sendOnce } from './send-once'

/** For the screen to tell of a failure. A sent message arrives through the live database, as everybody's does. */
type Answer = Flow<Result | Stale>

interface Media {
  file: MediaFile
  text: string
  onProgress?: (progress: UploadProgress) => void
  /** Ends the upload. */
  signal?: AbortSignal
}

type KnownUsers = Record<string, DMUserRecord> | null | undefined

export const messageActions = (self: Conversation) => {
  const put = (message: DMRecord) => {
    const known = self.messages.get(message.id)
    const shared = known?.sharedUserMedia
    if (known) applySnapshot(known, { ...message, sharedUserMedia: shared && getSnapshot(shared) })
    else {
      self.messages.put(message)
      self.rootStore.directMessageStore.settle(message)
    }
  }

  const share = sendOnce(self)

  return {
    ...setters(self, 'onDMScreen', 'tappedMessageId', 'selectedMessage', 'loadMoreStartBeforeTimestamp'),

    setActiveUsers(users: KnownUsers) {
      replaceById(self.activeUsers, Object.values(users ?? {}), 'user_id')
    },
    setUsers(users: KnownUsers) {
      replaceById(self.users, Object.values(users ?? {}), 'user_id')
    },

    addMessage(message: DMRecord) {
      for (const good of fitting(DMMessageModel, [message])) put(good)
    },
    addMessages(messages: Record<string, DMRecord>) {
      for (const good of fitting(DMMessageModel, Object.values(messages))) put(good)
    },
    updateMessage(message: DMRecord) {
      if (self.messages.has(message.id)) put(message)
    },

    getUsersForDMContext: flow(function* (): Flow {
      const result = yield* askLatest(self, 'users', (api) => api.getUsersForDMContext(self.id))
      if (result.kind === 'ok') replaceById(self.users, result.users, 'user_id')
    }),

    sendDM: flow(function* (text: string): Answer {
      return yield* change(self, (api) => api.sendDM(self.id, text), 'unknown')
    }),
    sendDMMedia: flow(function* ({ file, text, onProgress, signal }: Media): Answer {
      return yield* change(self, (api) => api.sendDMMedia(self.id, file, text, onProgress, signal), 'unknown')
    }),
    sendDMSharedPost: flow(function* (text: string, mediaId: string): Answer {
      return yield* share({ type: 'shared-post', text, object: mediaId }, (api) =>
        api.sendDMSharedPost(self.id, text, mediaId),
      )
    }),
    sendDMSharedEvent: flow(function* (text: string, eventId: string): Answer {
      return yield* share({ type: 'event-share', text, object: eventId }, (api) =>
        api.sendDMSharedEvent(self.id, text, eventId),
      )
    }),
    sendDMSharedMatchDetails: flow(function* (text: string, match: ShareObject['data']): Answer {
      return yield* share({ type: 'match-details', text, object: JSON.stringify(match) }, (api) =>
        api.sendDMSharedMatchDetails(self.id, text, match),
      )
    }),
    removeDM: flow(function* (messageId: string): Answer {
      return yield* change(self, (api) => api.deleteDM(messageId), 'delete')
    }),
  }
}
