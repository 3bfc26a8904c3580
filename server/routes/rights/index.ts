import { account } from './account'
import { chats } from './chats'
import { communities } from './communities'
import { discover } from './discover'
import { events } from './events'
import { games } from './games'
import { groups } from './groups'
import { links } from './links'
import { lobbies } from './lobbies'
import { notifications } from './notifications'
import { people } from './people'
import { posts } from './posts'

/** Who may do what. A new route needs a line in one of these. */
export const rights = [
  ...account,
  ...people,
  ...discover,
  ...notifications,
  ...posts,
  ...chats,
  ...lobbies,
  ...communities,
  ...groups,
  ...events,
  ...games,
  ...links,
]
