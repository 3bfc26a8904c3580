import type { ShareObject } from 'app/api/records/share-object'
import type { Result } from 'app/api/result'
import { flow, toGenerator } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/call-api'
import type { DirectMessageContext } from './direct-message-context'
import type { DirectMessageList } from './direct-message-store'

type Self = DirectMessageList & { createDMContext(userIds: string[]): Promise<Result<{ id: string }> | Stale> }

/** Undefined for objects that can't be sent as a message. */
function send(context: DirectMessageContext, { share_type, data }: ShareObject, text: string, key?: string) {
  const sends: Record<string, (() => Promise<Result | Stale>) | undefined> = {
    'user-media': () => context.sendDMSharedPost(text, data.media_id ?? '', key),
    event: () => context.sendDMSharedEvent(text, data.event_id ?? '', key),
    'match-details': () => context.sendDMSharedMatchDetails(text, data, key),
  }
  const kind = ['community-media', 'event-media'].includes(share_type) ? 'user-media' : share_type
  return sends[kind]?.()
}

export const shareActions = (self: Self) => ({
  /** Returns the conversation id of each target, friends last, or null where sharing failed. */
  shareObjectToDM: flow(function* (
    shareObject: ShareObject,
    text: string,
    contextIds: string[],
    friendIds: string[] = [],
    onFailure?: (result: Result | Stale) => void,
    key?: string,
  ): Flow<(string | null)[]> {
    const { id: me = '' } = self.rootStore.userStore
    const open = async (friend: string) => {
      const result = await self.createDMContext([friend, me])
      return result.kind === 'ok' ? result.id : null
    }
    const opened = yield* toGenerator(Promise.all(friendIds.map(open)))
    const share = async (id: string | null) => {
      const context = self.getContext(id)
      const result = context && (await send(context, shareObject, text, key))
      if (result && result.kind !== 'ok') onFailure?.(result)
      return result?.kind === 'ok' ? id : null
    }
    return yield* toGenerator(Promise.all([...contextIds, ...opened].map(share)))
  }),
})
