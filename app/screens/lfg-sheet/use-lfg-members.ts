import type { ImageSource } from 'app/design-system/components/atoms/image'
import type { LFGMemberEvent } from 'app/models/records/lfg-event'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'

/** A place in the group. */
interface MemberSlot {
  key: string
  picture?: ImageSource
  label: string
  /** No player has been found for this place yet. */
  searching: boolean
  accepted: boolean
}

/** The group's members for an observer: the user first, free places last. */
export const useLfgMembers = () => getMembers(useStores())

export function getMembers({ gameStore, lfgStore, userStore }: RootStore): MemberSlot[] {
  const { currentLFGEvent, gamePlaceholderUri } = lfgStore
  const { currentGamePreferences: preferences, currentGameGroupMemberCount: size } = gameStore
  if (!currentLFGEvent) return []
  const { lead_user, matchup, status } = currentLFGEvent

  const labelOf = ({ character_key, role, lead_user: user }: LFGMemberEvent) =>
    status === 'accept-pending'
      ? preferences?.getCharacterLabel(character_key) || preferences?.getCurrentRoleSetRoleLabel(role) || user?.username
      : user?.gamertag || user?.username
  const isOwn = (event: LFGMemberEvent) => event.lead_user_id === userStore.id
  const events = [...(matchup?.lfgEvents ?? [])].sort((one, other) => Number(isOwn(other)) - Number(isOwn(one)))
  const found = matchup
    ? events.map((event) => ({
        key: event.lead_user_id,
        picture: event.lead_user?.profilePicUrl || undefined,
        label: labelOf(event) ?? '',
        searching: false,
        accepted: ['accepted-waiting', 'accepted'].includes(event.status),
      }))
    : [
        {
          key: userStore.id ?? '',
          picture: userStore.profilePictureUrl || undefined,
          label: lead_user?.gamertag || userStore.username || '',
          searching: false,
          accepted: false,
        },
      ]
  const free = status === 'waiting-lobby-roles' ? 0 : Math.max(size - found.length, 0)
  const places = Array.from({ length: free }, (_, at) => ({
    key: `searching ${at}`,
    picture: gamePlaceholderUri,
    label: '',
    searching: true,
    accepted: false,
  }))
  return [...found, ...places]
}
