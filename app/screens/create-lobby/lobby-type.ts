import type { Game } from 'app/models/game-store/game'

/** What a lobby is for. */
export type LobbyType = Pick<Game, 'id' | 'name'> & Partial<Pick<Game, 'img_src'>>

/** Chosen alone it means a lobby without a game. */
export const JUST_CHATTING_ITEM: LobbyType = { id: 'just-chatting', name: 'Just chatting' }

/** Adds what is not chosen yet, takes out what is. */
export const toggle = <T extends { id: string }>(chosen: T[], item: T) =>
  chosen.some(({ id }) => id === item.id) ? chosen.filter(({ id }) => id !== item.id) : [...chosen, item]
