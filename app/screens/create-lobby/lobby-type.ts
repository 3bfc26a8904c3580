import { translate } from 'app/i18n/translate'
import type { Game } from 'app/models/game-store/game'

/** A choice for the new lobby: a game, or just chatting. */
export type LobbyType = Pick<Game, 'id' | 'name'> & Partial<Pick<Game, 'img_src'>>

/** Chosen alone it creates a lobby without a game. */
export const JUST_CHATTING_ITEM: LobbyType = {
  id: 'just-chatting',
  get name() {
    return translate('createLobby.justChatting')
  },
}
