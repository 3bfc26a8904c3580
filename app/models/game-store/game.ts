import type { Result } from 'app/api/result'
import { cast, flow, getRoot, type Instance, type IStateTreeNode, types } from 'mobx-state-tree'
import { askedAt, callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { filledString, safeArray, safeString, safeTypeDefault } from '../helpers/fields'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const GameModel = types
  .model('Game', {
    id: types.identifier,
    name: types.string,
    img_src: filledString(),
    /** Ids. */
    platforms: types.maybe(types.array(types.string)),
    /** Extra questions that a game's statistics need; each is both key and label. */
    statsAuthUserFields: types.array(types.string),
    /** Ids of what users join automatically when they connect this game. Not part of the catalogue. */
    defaultCommunityJoins: types.array(types.string),
    defaultEventJoins: types.array(types.string),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    getGameDefaultJoins: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'joins', (api) => api.getGameDefaultJoins(self.id))
      if (result.kind !== 'ok') return result
      const { communityStore, eventStore } = self.rootStore
      self.defaultEventJoins = cast(eventStore.addEvents(result.events, askedAt(result)))
      communityStore.addCommunities(result.communities)
      self.defaultCommunityJoins = cast((result.communities ?? []).map(({ id }) => id))
      return result
    }),
  }))
export interface Game extends Instance<typeof GameModel> {}

export const PlatformModel = types.model('Platform', {
  id: types.identifier,
  name: types.string,
  img_src: filledString(),
  /** The platform's term for a player's name. */
  gamer_tag_name: safeString(),
  verifyQuestions: safeArray(
    types.model('PlatformVerifyQuestion', {
      storageKey: types.string,
      question: types.string,
      options: types.array(types.string),
    }),
  ),
})
export interface Platform extends Instance<typeof PlatformModel> {}

interface Catalogue {
  games: Game[]
  platforms: Platform[]
}
const catalogue = (node: IStateTreeNode | null) => node && getRoot<{ gameStore?: Catalogue }>(node).gameStore

/**
 * References into the catalogue: undefined while the id is missing there. The library's own safe references drop an id
 * that isn't found at first.
 */
export const gameReference = types.maybe(
  types.reference(GameModel, {
    get: (id, parent) => catalogue(parent)?.games.find((game) => game.id === id) as Game,
    set: (game) => game.id,
  }),
)
export const platformReference = types.maybe(
  types.reference(PlatformModel, {
    get: (id, parent) => catalogue(parent)?.platforms.find((platform) => platform.id === id) as Platform,
    set: (platform) => platform.id,
  }),
)

export const UserGameModel = types.model('UserGame', {
  game_id: gameReference,
  platforms: types.array(types.model('UserPlatform', { platform: platformReference, gamer_tag: filledString() })),
})
export interface UserGame extends Instance<typeof UserGameModel> {}

/** A game that the signed-in user and another one both play. */
export const MutualGameModel = types.model('MutualGame', {
  id: types.identifier,
  name: types.string,
  img_src: filledString(),
  platform_id: types.string,
})
export interface MutualGame extends Instance<typeof MutualGameModel> {}

interface VerificationQuestion {
  storageKey: string
  question: string
  options: readonly string[]
}

/** The user's claim to own a game account: a draft, or as saved on the server. */
export const GameVerificationModel = types
  .model('GameVerification', {
    game: gameReference,
    /** Empty for games with questions of their own. */
    platform: types.maybeNull(platformReference),
    gamerTag: types.maybeNull(types.string),
    additonalAnswers: safeTypeDefault(types.map(types.string), {}),
    steps_data: safeTypeDefault(
      types.model('GameVerificationStepsData', {
        remove: types.maybe(types.boolean),
        removePlatformId: types.maybe(types.string),
        userActionStatus: types.maybe(types.string),
      }),
      {},
    ),
  })
  .views((self) => ({
    /** What the platform and the game's statistics need to know besides the account. */
    get questions(): VerificationQuestion[] {
      const fields = self.game?.statsAuthUserFields ?? []
      return [
        ...(self.platform?.verifyQuestions ?? []),
        ...fields.map((field) => ({ storageKey: field, question: field, options: [] })),
      ]
    },
  }))
export interface GameVerification extends Instance<typeof GameVerificationModel> {}
