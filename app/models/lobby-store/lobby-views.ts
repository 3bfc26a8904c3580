import { type LobbyUser, notAmong } from './lobby'
import type { LobbyState } from './lobby-state'

/** A row of the lobby sheet: a member or an invited user. */
export interface LobbyPerson {
  user_id: string
  username: string
  profilePicUrl: string | null
  isRequest: boolean
  isLeader: boolean
}

export const lobbyViews = (self: LobbyState) => {
  const isLeader = ({ user_id }: Pick<LobbyPerson, 'user_id'>) => user_id === self.lobby?.lead_user_id
  const leaderFirst = <T extends Pick<LobbyPerson, 'user_id'>>(people: readonly T[]) =>
    [...people].sort((one, other) => Number(isLeader(other)) - Number(isLeader(one)))
  const rows = (people: Omit<LobbyPerson, 'isRequest' | 'isLeader'>[], isRequest: boolean) =>
    leaderFirst(people).map((person) => {
      const { user_id, username, profilePicUrl } = person
      return { user_id, username, profilePicUrl, isRequest, isLeader: isLeader(person) }
    })

  return {
    get lobbyName() {
      return self.lobby?.lobbyName ?? ''
    },
    get lobbySubheader() {
      return self.lobby?.purpose
    },
    /** Also true while a lobby is being created. */
    get isInLobby() {
      return Boolean(self.lobby) || self.creatingLobby
    },
    get lobbySize() {
      return self.lobby?.lobbyUsers.length ?? 0
    },
    get lobbyRoomId() {
      return self.lobby?.room_id ?? null
    },
    get othersInVoice(): boolean {
      return [...self.voiceUsers.keys()].some((userId) => userId !== self.rootStore.userStore.id)
    },

    get leadUser() {
      return self.lobby?.lobbyUsers.find(({ user_id }) => user_id === self.lobby?.lead_user_id)
    },
    get isLobbyLeader(): boolean {
      return self.lobby !== undefined && self.lobby.lead_user_id === self.rootStore.userStore.id
    },
    get canInviteFriends(): boolean {
      return this.isLobbyLeader || !self.lobby?.is_private || Boolean(self.lobby.members_can_invite)
    },

    get lobbyMembers(): LobbyUser[] {
      return leaderFirst<LobbyUser>(self.lobby?.lobbyUsers ?? [])
    },
    /** Members first, then invited users. */
    get lobbyMembersRequestsList(): LobbyPerson[] {
      const listed = self.lobby?.lobbyUsers ?? []
      const members = [...listed, ...self.tempLobbyMembers.filter(notAmong(listed))]
      const invited = [...self.lobbyRequests, ...self.tempLobbyRequests].filter(notAmong(members))
      return [...rows(members, false), ...rows(invited, true)]
    },

    get lobbyHistory() {
      return self.lobby?.matchHistory
    },
    get lobbyHistoryData() {
      return [...(self.lobby?.matchHistory ?? [])]
    },
    get hasLobbyHistory() {
      return Boolean(self.lobby?.matchHistory?.length)
    },
    get discordChannelUrl() {
      return self.lobby?.discordVoiceChannelUrl
    },
    get userInDiscordChannel() {
      return self.lobby?.userInDiscordChannel ?? false
    },
  }
}
