import { wait } from 'app/utils/wait'
import type { Device } from '../device'
import type { createUser } from './user'

type User = ReturnType<typeof createUser>

/** The main pages, with the steps that lead there from Home. */
export const places: Record<string, string[]> = {
  home: [],
  create: ['Create'],
  'new-post': ['Create', 'Create Post'],
  comments: ['Comments: 10'],
  reply: ['Comments: 10', 'Reply'],
  applause: ['19 Applause'],
  lobby: ['Ranked until we drop'],
  players: ['Find Players'],
  'player-search': ['Find Players', 'VALORANT'],
  gather: ['Gather your friends'],
  alerts: ['Alerts, 11'],
  messages: ['Messages, 2'],
  chat: ['Messages, 2', 'ben'],
  discover: ['Discover'],
  search: ['Discover', 'Search Tolva', 'Search Tolva=lu'],
  events: ['Events'],
  event: ['Events', 'Long Run'],
  results: ['Events', 'Long Run', 'Results'],
  profile: ['Profile'],
  stats: ['Profile', 'Stats'],
  round: ['Profile', 'Stats', 'BEST ROUND', '4 players', 'Scoreboard'],
  'shared-match': ['Profile', 'Stats', 'K / D', 'W 13 : 6', 'Share', 'Post'],
  about: ['Profile', 'About'],
  'edit-profile': ['Profile', 'Edit'],
  friends: ['Friends'],
  community: ['Friends', 'Night Owls'],
  group: ['Friends', 'Sunday Squad'],
  roles: ['Friends', 'Sunday Squad', 'Group Details', 'Members', 'Manage Roles'],
  'add-friends': ['Friends', 'Add Friends'],
  settings: ['Friends', 'Settings'],
  notifications: ['Friends', 'Settings', 'Notifications'],
  games: ['Friends', 'Settings', 'Games'],
  account: ['Friends', 'Settings', 'Manage Account'],
}

/** Presses one after the other; `Search=lu` types into a field. */
export async function follow(phone: User, steps: string[]) {
  for (const step of steps) {
    const [name = '', text] = step.split('=')
    await (text === undefined ? phone.press(name) : phone.type(name, text))
  }
}

/** Waits until the page has loaded and stopped moving, or for `longestMillis`, since some animations never end. */
export async function settle({ screen, isWaiting }: Device, stillMillis = 300, longestMillis = 5000) {
  const end = Date.now() + longestMillis
  let [last, since] = [screen.boxes(), Date.now()]
  do {
    await wait(20) // or longer, while the app is busy
    if (screen.boxes() !== last || isWaiting()) [last, since] = [screen.boxes(), Date.now()]
  } while (Date.now() < Math.min(end, since + stillMillis))
}
