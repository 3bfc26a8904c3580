import { translate } from 'app/i18n/translate'
import { compareText } from 'app/utils/compare-text'
import type { Conversation } from './direct-message-context'
import type { ChatListMessage, DMMessage } from './dm-message'
import type { DMUser } from './dm-user'

const byName = ({ username: one }: { username: string }, { username: other }: { username: string }) =>
  compareText(one.toLowerCase(), other.toLowerCase())

export const sortedNames = (people: readonly { username: string }[]) =>
  [...people].sort(byName).map(({ username }) => username)

const messageTo = (name?: string | null) => translate('directMessageScreen.dmPlaceholder', { name: name ?? '' })

/** The message's preview in the inbox. */
function describe({ archived, text, type }: DMMessage) {
  if (archived) return translate('directMessageScreen.messageRemovedText')
  if (text) return text
  if (type === 'image') return translate('directMessageScreen.sentPicture')
  return translate(`directMessageScreen.${type === 'video' ? 'sentVideo' : 'sharedSomething'}`)
}

export const contextViews = (self: Conversation) => {
  const getOtherUsers = (): DMUser[] =>
    [...self.users.values()].filter(({ user_id }) => user_id !== self.rootStore.userStore.id)

  return {
    get inDM() {
      return Boolean(self.dbPaths)
    },
    get isJoiningDM() {
      return self.joiningDM
    },
    /** Subscribed to new messages, or about to be. */
    get isLive() {
      return self.joiningDM || !!self.stream
    },
    /** The latest page has loaded, and new messages arrive live. */
    get isRead() {
      return !self.joiningDM && !!self.stream
    },
    get otherUsers(): DMUser[] {
      return getOtherUsers()
    },
    /** A message request that the user has yet to answer. */
    get isPendingUserAccept(): boolean {
      return (
        Boolean(self.is_pending_message_request) && self.message_request_sender_user_id !== self.rootStore.userStore.id
      )
    },
    get titleVerified(): boolean {
      const isForTwo = self.context === 'users' && self.users.size === 2
      return isForTwo && Boolean(getOtherUsers()[0]?.verified)
    },
    get title(): string {
      if (self.context === 'users' && self.users.size === 1) return translate('directMessageScreen.deletedAccount')
      if (self.context === 'users') return sortedNames(getOtherUsers()).join(', ')
      if (self.context === 'lobbies') return self.rootStore.lobbyStore.lobbyName || translate('common.lobby')
      return self.name ?? ''
    },
    /** Placeholder of the message field. */
    get dmPlaceholder(): string {
      const { groupStore, lobbyStore } = self.rootStore
      if (self.context === 'users') return messageTo(sortedNames(getOtherUsers()).join(','))
      if (self.context === 'groups') return messageTo(groupStore.getGroup(self.object_id ?? '')?.name ?? self.name)
      if (self.context === 'lobbies') return messageTo(lobbyStore.lobbyName)
      return translate('directMessageScreen.message')
    },
    /** Other users who have the chat open right now. */
    get activeUsersFacepileData(): { id: string; name: string; img_url?: string | null }[] {
      if (self.is_pending_message_request) return []
      const others = [...self.activeUsers.values()].filter(({ user_id }) => user_id !== self.rootStore.userStore.id)
      return others.map(({ user_id, username, profilePicUrl }) => ({
        id: user_id,
        name: username,
        img_url: profilePicUrl,
      }))
    },
    /** The latest message known, whether from the inbox response or from the live database. */
    get newest(): { text: string; time: number; isUnread: boolean } {
      const told = { text: self.lastMessageText ?? '', time: self.lastMessageTimestamp ?? Number(self.created_at ?? 0) }
      const message = this.chatListMessages[0]?.originalDMMessage
      const time = Number(message?.created_at ?? 0)
      const isSeen = self.seenUntil >= Math.max(time, told.time)
      if (!message || time < told.time) return { ...told, isUnread: self.hasUnread && !isSeen }
      const isNews = time > told.time && message.user_id !== self.rootStore.userStore.id
      return { text: describe(message), time, isUnread: (self.hasUnread || isNews) && !isSeen }
    },
    /** Newest first. */
    get chatListMessages(): ChatListMessage[] {
      return [...self.messages.values()]
        .sort((one, other) => Number(other.created_at) - Number(one.created_at) || (one.id < other.id ? 1 : -1))
        .map((message) => message.chatListMessage)
    },
  }
}
