import type { UnsentComment } from '../content-store/comment-drafts'
import type { OutgoingComment } from '../content-store/unsent-comments'
import type { SavedMessages } from '../direct-message-store/saved-messages'
import type { Draft } from '../direct-message-store/unsent-messages'
import type { UnsentPostSnapshot } from '../media-store/unsent-post'

/** Snapshots of the stores that hold unsent texts. */
interface Written {
  contentStore?: { unsentComments?: Record<string, UnsentComment[]>; interruptedComments?: OutgoingComment[] }
  mediaStore?: { unsentPosts?: UnsentPostSnapshot[] }
  directMessageStore?: { unsent?: SavedMessages }
}

const asText = (item: unknown) => JSON.stringify(item)

/**
 * Joins two lists without duplicates: the page may have closed after saving what it took over, but before deleting the
 * original.
 */
function joinOnce<Item>(first: Item[] = [], second: Item[] = [], idOf: (item: Item) => string = asText) {
  const known = new Set(first.map(idOf))
  return [...first, ...second.filter((item) => !known.has(idOf(item)))]
}

function mergeEntries<Value>(
  own: Record<string, Value> = {},
  other: Record<string, Value> = {},
  merge: (own: Value, other: Value) => Value,
) {
  const merged = { ...other, ...own }
  for (const [key, value] of Object.entries(own)) if (other[key]) merged[key] = merge(value, other[key])
  return merged
}

const mergeDrafts = (own: Draft, other: Draft): Draft => ({
  ...other,
  ...own,
  text: joinOnce([other.text], [own.text]).filter(Boolean).join('\n'),
  media: null,
  isMediaLost: own.isMediaLost || other.isMediaLost,
})

const mergeMessages = (own: SavedMessages, other: SavedMessages): SavedMessages => ({
  ...other,
  ...own,
  drafts: mergeEntries(own.drafts, other.drafts, mergeDrafts),
  outgoing: joinOnce(own.outgoing, other.outgoing, ({ _id }) => _id).sort((one, two) => one.createdAt - two.createdAt),
  takenBack: joinOnce(own.takenBack, other.takenBack),
})

/**
 * Merges what was written in two tabs. Where a page can start with only one of several texts, this tab's own wins, as
 * it does for all fields not named here.
 */
export function mergeWritten<One extends Written, Other extends Written>(own: One, other: Other): One & Other {
  const [comments, otherComments] = [own.contentStore, other.contentStore]
  const [messages, otherMessages] = [own.directMessageStore?.unsent, other.directMessageStore?.unsent]
  return {
    ...other,
    ...own,
    contentStore: {
      ...otherComments,
      ...comments,
      // The last one goes into the input field.
      unsentComments: mergeEntries(comments?.unsentComments, otherComments?.unsentComments, (one, two) =>
        joinOnce(two, one),
      ),
      interruptedComments: joinOnce(comments?.interruptedComments, otherComments?.interruptedComments),
    },
    mediaStore: {
      ...other.mediaStore,
      ...own.mediaStore,
      unsentPosts: joinOnce(own.mediaStore?.unsentPosts, other.mediaStore?.unsentPosts),
    },
    directMessageStore: {
      ...other.directMessageStore,
      ...own.directMessageStore,
      unsent: messages && otherMessages ? mergeMessages(messages, otherMessages) : (messages ?? otherMessages),
    },
  }
}
