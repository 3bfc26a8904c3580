import { useFocusEffect } from '@react-navigation/native'
import type { EventTeam } from 'app/models/event-store/event-team'
import { useStores } from 'app/models/root-store/root-store-context'
import { useCallback } from 'react'

/** The chat of the user's team, with what is unread. */
export function useTeamChat(team: EventTeam) {
  const { directMessageStore } = useStores()
  const { dmContextId } = team
  useFocusEffect(
    useCallback(() => {
      const load = async () => {
        if (!dmContextId) return team.getEventTeamDmContextId()
        if (!directMessageStore.getContext(dmContextId)) await directMessageStore.getDMContext(dmContextId)
        await directMessageStore.getContext(dmContextId)?.getUnreadMessagesData()
      }
      void load()
    }, [team, dmContextId, directMessageStore]),
  )
  return { dmContextId, unreadCount: directMessageStore.getContext(dmContextId)?.unreadCount ?? 0 }
}
