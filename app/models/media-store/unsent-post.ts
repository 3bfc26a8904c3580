import type { ShareObject } from 'app/api/records/share-object'
import type { PickedMedia } from 'app/platform/media/image-picker'
import { randomId } from 'app/platform/random-id'
import { type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import { setters } from '../helpers/setters'
import { TextWithEntitiesModel } from '../records/text-with-entities'

/** Ids. */
export type PostTags = Record<'people' | 'games' | 'communities' | 'events', string[]>

interface Attached {
  media?: PickedMedia | null
  shareObject?: ShareObject | null
}

const noTags: PostTags = { people: [], games: [], communities: [], events: [] }

/** A post, or the changes to one, from the first letter until the server has all of it. */
export const UnsentPostModel = types
  .compose(
    'UnsentPost',
    TextWithEntitiesModel,
    types.model({
      /** Id of the edited post, or of the group or community whose page it is written on; "" on the user's own page. */
      place: types.string,
      /**
       * - "written": waits for the user, on its page or on the next one for the same place.
       * - "sending": is being sent.
       * - "interrupted": resumes automatically. The app closed, or the server has the post but not yet its tags.
       */
      state: types.optional(types.enumeration(['written', 'sending', 'interrupted']), 'written'),
      /** Idempotency key, set by the first press on "Post": the server takes all attempts for the same post. */
      key: types.maybe(types.string),
      /** Set once the server has the post: only later text changes and the tags remain to be sent. */
      id: types.maybe(types.string),
      storedWords: types.maybe(types.string),
      tags: types.frozen<PostTags>(noTags),
      /** 1 or 0. */
      commenting_disabled: 0,
      groupId: types.maybe(types.string),
      /** The community that posts, in place of the user. */
      communityId: types.maybe(types.string),
      shareObject: types.maybeNull(types.frozen<ShareObject>()),
      hasMedia: false,
      /** The initial content: an unchanged post isn't worth keeping. */
      original: types.maybe(types.string),
      /**
       * The text when a reopened page restored the post. If edited since, it is sent as a new post: the server may
       * already have the old one.
       */
      takenOver: types.maybe(types.string),
    }),
  )
  .volatile(() => ({
    /** Picked files don't survive a restart. */
    media: null as PickedMedia | null,
    isOpen: false,
  }))
  .views((self) => ({
    get isEdit() {
      return Boolean(self.id) && self.id === self.place
    },
    get isMediaLost() {
      return self.hasMedia && !self.media && !self.id
    },
    get isEmpty() {
      return !self.text && !self.media && !self.shareObject
    },
    get content() {
      const { text, tags, commenting_disabled, shareObject, hasMedia } = self
      return JSON.stringify([text?.trim(), tags, commenting_disabled, shareObject, hasMedia])
    },
  }))
  .views((self) => ({
    /** The place whose page restores this post when it opens again. */
    get waitsAt() {
      return self.id ?? self.place
    },
    get isWritten() {
      return self.content !== self.original
    },
  }))
  .views((self) => ({
    /** Whether to keep the post if its page closes without the user's doing, e.g. by a restart. */
    get isWorthKeeping() {
      return self.isWritten || Boolean(self.key)
    },
  }))
  .actions((self) => {
    const { setText } = self
    /** Turns the draft into a new post. */
    const renew = () => Object.assign(self, { key: undefined, id: self.isEdit ? self.id : undefined })
    return {
      renew,
      ...setters(self, 'state', 'isOpen', 'communityId'),
      afterCreate() {
        self.original ??= self.content
      },
      setText(text: string) {
        setText(text)
        if (self.isEmpty) renew()
      },
      setCommentingDisabled(value: number) {
        self.commenting_disabled = value
      },
      setTags(tags: Partial<PostTags>) {
        self.tags = { ...self.tags, ...tags }
      },
      attach({ media = null, shareObject = null }: Attached) {
        Object.assign(self, { media, shareObject, hasMedia: Boolean(media) })
        renew()
      },
      setStored(id: string, words?: string) {
        Object.assign(self, { id, storedWords: words })
      },
      /** Called when a reopened page restores this post. */
      takeOver() {
        self.place = self.waitsAt
        self.takenOver ??= self.text?.trim()
      },
      /** The user presses "Post" or "Save". */
      press() {
        if (self.takenOver !== undefined && self.takenOver !== self.text) renew()
        // Once the server has the post, each press sends new text and tags, which need a new key.
        if (!self.key || self.id) self.key = randomId()
        self.takenOver = undefined
        self.hasMedia = Boolean(self.media)
      },
    }
  })

export interface UnsentPost extends Instance<typeof UnsentPostModel> {}
export interface UnsentPostSnapshot extends SnapshotIn<typeof UnsentPostModel> {}
