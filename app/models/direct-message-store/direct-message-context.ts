import { type Instance, types } from 'mobx-state-tree'
import { filledNumber, filledString, safeServerDate } from '../helpers/fields'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { contextViews } from './context-views'
import { DMMessageModel, type ListedMessage } from './dm-message'
import { DMUserModel } from './dm-user'
import { presenceActions, streamActions, windowActions } from './live-actions'
import { messageActions } from './message-actions'
import type { MessageStream } from './message-stream'
import { markActions, unreadActions, viewedActions } from './viewed-actions'

const DMDBPathsModel = types.model('DMDBPaths', {
  messagesDBPath: types.string,
  activeUsersDBPath: types.string,
})

/** A conversation's state; `DirectMessageContextModel` adds its views and actions. */
const ConversationModel = types
  .model('DirectMessageContext', {
    id: types.identifier,
    /** One of `DMContextType`. */
    context: types.maybeNull(types.string),
    /** The group or event team that the conversation belongs to. */
    object_id: types.maybeNull(types.string),
    unique_hash: types.maybeNull(types.string),
    view_permission: types.maybeNull(types.string),
    post_permission: types.maybeNull(types.string),
    voice_permission: types.maybeNull(types.string),
    created_at: safeServerDate(),
    name: types.maybeNull(types.string),
    lastMessageText: types.maybeNull(types.string),
    lastMessageTimestamp: types.maybeNull(types.number),
    hasUnread: types.optional(types.boolean, false, [undefined, null]),
    unreadCount: filledNumber(),
    latestViewedDMId: filledString(),
    subtext: filledString(),
    header_subtitle: filledString(),
    event_id: filledString(),
    is_admin_support: filledNumber(),
    is_pending_message_request: filledNumber(),
    message_request_sender_user_id: types.maybeNull(types.string),
    users: types.map(DMUserModel),

    // The server's record lacks the fields below, so an update from it keeps them.
    /** The user has the chat open, so push messages about it aren't shown. */
    onDMScreen: false,
    /** Users who have the chat open right now. */
    activeUsers: types.map(DMUserModel),
    messages: types.map(DMMessageModel),
    dbPaths: types.maybe(DMDBPathsModel),
    /** Timestamp of the oldest loaded message, where the next page of older ones ends. */
    loadMoreStartBeforeTimestamp: types.maybe(types.number),
  })
  .volatile(() => ({
    joiningDM: false,
    isLoadingMore: false,
    /** Ended, e.g. by a block, and kept only for the user's unsent messages. */
    hasEnded: false,
    /** The newest message that the user has seen on this device, and when it was written. */
    seenId: '',
    seenUntil: 0,
    stream: undefined as MessageStream | undefined,
    /** How many times the chat is open: the navigation stack can hold it twice. */
    openWindows: 0,
    /** The message whose timestamp is shown. */
    tappedMessageId: null as string | null,
    /** The message whose menu is open. */
    selectedMessage: null as ListedMessage | null,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)

export interface Conversation extends Instance<typeof ConversationModel> {}

export const DirectMessageContextModel = ConversationModel.views(contextViews)
  .actions(messageActions)
  .actions(unreadActions)
  .actions(viewedActions)
  .actions(markActions)
  .actions(presenceActions)
  .actions(streamActions)
  .actions(windowActions)

export interface DirectMessageContext extends Instance<typeof DirectMessageContextModel> {}
