import { type Dice, dice } from '../../pictures/dice'
import { shapeOfPost } from '../../pictures/draw-picture'
import { pictureUrl } from '../../pictures/picture-url'
import type { Conversation, Message } from '../conversations'
import { crowdId } from '../crowd'
import { type GroupSeed, groupSeeds } from '../group-seeds'
import type { World } from '../world'
import { dialogues, groupEvening, slots } from './dialogues'

type Line = Partial<Message> & Pick<Message, 'user_id' | 'created_at'>

export interface Chat
  extends Pick<Conversation, 'id'>,
    Partial<Pick<Conversation, 'requestedBy' | 'context' | 'name' | 'objectId'>> {
  members: string[]
  lines: Line[]
  /** How many of the last lines the first member hasn't read yet. */
  unread?: number
}

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/** Fills in the placeholders. A repeated one gets the same value throughout the text. */
function fill(text: string, { pick }: Dice) {
  const chosen = Object.fromEntries(Object.entries(slots).map(([name, all]) => [name, pick(all)]))
  return text.replace(/\{(\w+)\}/g, (_, name: string) => chosen[name] ?? name)
}

/** Turns a script into messages. Each line begins with its speaker's sign, and the last one is sent at about `end`. */
function talk(text: string, speakers: Record<string, string>, end: number, luck: Dice): Line[] {
  let at = end
  const lines = fill(text, luck)
    .split('\n')
    .map((line) => line.trim())
  return lines
    .reverse()
    .map((line) => {
      at -= luck.between(0.2, 3) * MINUTE
      return { user_id: speakers[line.slice(0, 1)] ?? '', text: line.slice(2), created_at: Math.round(at) }
    })
    .reverse()
}

/** Weeks of talks, the last one two hours ago. */
function longFriendship(first: string, other: string, count: number): Line[] {
  const luck = dice(`${first} and ${other}`)
  const lines: Line[] = []
  for (let at = 0; lines.length < count; at++) {
    const end = Date.now() - 2 * 60 * MINUTE - at * luck.between(1, 1.6) * DAY
    lines.unshift(...talk(dialogues[at % dialogues.length] ?? '', { '>': first, '<': other }, end, luck))
  }
  return lines.sort((one, next) => one.created_at - next.created_at).slice(-count)
}

const team = ['user-ana', 'user-ben', 'user-cara', 'user-rowan', 'user-milo']

const picture = (world: World, id: string): Partial<Message> => {
  const [width_original, height_original] = shapeOfPost(id)
  return { type: 'image', media_url: pictureUrl(world, 'posts', id), width_original, height_original }
}

/** `unread` counts for the first member, so Ana comes first. */
function chatOfGroup({ id, name, people: [owner, ...others], chat = [], unread }: GroupSeed, place: number): Chat {
  const members = [owner, ...others.flat()].map(crowdId)
  const end = Date.now() - (3 + 20 * place) * 60 * MINUTE
  return {
    id: `chat-${id}`,
    context: 'groups',
    name,
    objectId: id,
    members: members.sort((one, other) => Number(other === 'user-ana') - Number(one === 'user-ana')),
    lines: chat.map(([by, text], at) => ({
      user_id: crowdId(by),
      text,
      created_at: end - (chat.length - at) * 2 * MINUTE,
    })),
    unread,
  }
}

/** Conversations that exist from the start. */
export function oldChats(world: World): Chat[] {
  const now = Date.now()
  const [ana, cara] = ['user-ana', 'user-cara']
  const request = (from: string, minutesAgo: number, ...texts: string[]): Chat => ({
    id: `chat-ana-${from}`,
    members: [ana, `user-${from}`],
    requestedBy: `user-${from}`,
    lines: texts.map((text, at) => ({
      user_id: `user-${from}`,
      text,
      created_at: now - (minutesAgo - at) * MINUTE,
    })),
  })
  return [
    { id: 'chat-ana-ben', members: [ana, 'user-ben'], lines: longFriendship(ana, 'user-ben', 250) },
    {
      id: 'chat-team',
      members: team,
      lines: talk(groupEvening, Object.fromEntries(team.entries()), now - 25 * MINUTE, dice('team')),
      unread: 1,
    },
    {
      id: 'chat-ana-cara',
      members: [ana, cara],
      lines: [
        { user_id: cara, text: 'Back from the mountains! Wait until you see this' },
        { user_id: cara, text: 'first morning', ...picture(world, 'cara-1') },
        { user_id: cara, ...picture(world, 'cara-2') },
        { user_id: ana, text: 'That looks like a loading screen' },
        { user_id: cara, text: 'That is exactly what I said!!' },
        { user_id: ana, text: 'Mine from the weekend, less impressive', ...picture(world, 'ana-1') },
        { user_id: cara, text: 'I want a print of that one' },
      ].map((line, at) => ({ ...line, created_at: now - 3 * DAY + at * 4 * MINUTE })),
    },
    request(
      'foxglove',
      90,
      'Hi! We played on the same team yesterday',
      'You were great, want to queue again some time?',
    ),
    request('hazelnut', 400, 'hello, I am new here. Is your club open to beginners?'),
    ...groupSeeds.map(chatOfGroup),
  ]
}
