import { account } from './account'
import { chat } from './chat'
import { communities } from './communities'
import { communitySettings } from './community-settings'
import { discover } from './discover'
import { eventCompetition } from './event-competition'
import { events } from './events'
import { friends } from './friends'
import { games } from './games'
import { general } from './general'
import { groups } from './groups'
import { home } from './home'
import { joining } from './joining'
import { lobby } from './lobby'
import { lookingForGroup } from './looking-for-group'
import { matchStats } from './match-stats'
import { moderation } from './moderation'
import { notifications } from './notifications'
import { popups } from './popups'
import { posts } from './posts'
import { profile } from './profile'

/** Every text of the app by section and key, as in `common.ok`. Each file has the sections of one area. */
export const en = {
  ...general,
  ...joining,
  ...account,
  ...popups,
  ...home,
  ...lobby,
  ...lookingForGroup,
  ...friends,
  ...profile,
  ...games,
  ...matchStats,
  ...posts,
  ...chat,
  ...groups,
  ...communities,
  ...communitySettings,
  ...moderation,
  ...events,
  ...eventCompetition,
  ...discover,
  ...notifications,
}
