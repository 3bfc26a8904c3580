export interface GameRecord {
  id: string
  name: string
  img_src: string
  platformIds: string[]
  /** Extra questions that a game's statistics need; each is both key and label. */
  statsAuthUserFields?: string[] | null
}

/** A game as stored in the app. */
export interface Game {
  id: string
  name: string
  img_src: string
  platforms: string[]
  statsAuthUserFields?: string[]
}

export interface MutualGameRecord {
  id: string
  name: string
  img_src: string
  platform_id: string
}

export interface PlatformRecord {
  id: string
  name: string
  img_src: string
  gamer_tag_name?: string | null
  verifyQuestions?: { storageKey: string; question: string; options?: string[] }[]
}

/** A game on one of its platforms, in the user's list. */
export interface UserGameRow {
  id: string
  platform_id: string
  gamer_tag: string
}

export interface UserGame {
  game_id: string
  platforms: { platform: string; gamer_tag: string }[]
}

export interface GameVerificationRecord {
  game_id: string
  platform_id?: string | null
  gamer_tag?: string | null
  additional_answers?: Record<string, string>
  steps_data?: { remove?: boolean; removePlatformId?: string; userActionStatus?: string }
}

/** The user's input for a game's verification. */
export interface GameVerificationDraft {
  game: Pick<Game, 'id' | 'statsAuthUserFields'>
  platform?: { id: string } | null
  gamerTag?: string | null
  additonalAnswers?: Record<string, string>
}

/** An external game account, signed in and ready to be linked. */
export interface GameAuthorizationRecord {
  id: string
  user_id: string
  platform_id?: string | null
  game_id?: string | null
  external_platform_id?: string | null
  gamer_tag?: string | null
  data?: Record<string, string>
  claim_code?: string | null
}

/** The game account behind a scanned code. */
export interface GameConnectRecord {
  login_code_id?: string | null
  game_id?: string | null
  gameName?: string | null
  gameImgUrl?: string | null
  gamer_tag?: string | null
  game_avatar_url?: string | null
  platformName?: string | null
}
