import type { Draft } from 'app/models/direct-message-store/unsent-messages'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ConversationMember } from 'app/navigators/routes'
import { tellFailure } from 'app/utils/tell-failure'
import { useRef } from 'react'

export interface ChatTarget {
  /** Null until a new conversation has its first message. */
  dmContextId?: string | null
  newDMUsers?: ConversationMember[] | null
  newDMForAdminSupport?: boolean
  /** Called with the id of the conversation that the first message has created. */
  setDMContextId?(id: string): void
}

/** Sends what was written. `place` is where it is kept if that fails. */
export function useSending({ dmContextId, newDMUsers, newDMForAdminSupport, setDMContextId }: ChatTarget) {
  const { directMessageStore } = useStores()
  const userIds = newDMUsers?.map(({ user_id }) => user_id) ?? []
  const place = dmContextId ?? userIds.join()

  /** Two quick messages open one conversation. */
  const creating = useRef<Promise<string | null>>(undefined)
  const create = async () => {
    const id = await directMessageStore.createDMContext(userIds, newDMForAdminSupport)
    if (id) setDMContextId?.(id)
    else creating.current = undefined
    return id
  }

  const send = async (draft: Draft) => {
    if (!dmContextId) creating.current ??= create()
    const id = dmContextId ?? (await creating.current)
    if (id && !directMessageStore.getContext(id)) await directMessageStore.getDMContext(id)
    const target = directMessageStore.getContext(id)
    const { text, media } = draft
    const sent = media ? target?.sendDMMedia({ file: media, text }) : target?.sendDM(text)
    const result = (await sent) ?? { kind: 'unknown' }
    if (result.kind === 'ok' || result.kind === 'stale') return
    directMessageStore.keepUnsent(id ?? place, draft)
    tellFailure(result)
  }
  return { place, send }
}
