import type { Game } from 'app/models/game-store/game'

/** What a lobby is for. */
export type LobbyType = Pick<Game, 'id' | 'name'> & Partial<Pick<Game, 'img_src'>>

/** Chosen alone it means a lobby without a game. */
export const JUST_CHATTING_ITEM: LobbyType = { id: 'just-chatting', name: 'Just chatting' }
