import { openConversation } from './conversations'
import { befriend } from './friendships'
import { groups, newGroup } from './groups'
import { massesPeople } from './masses'
import { addMessages } from './messages'
import type { World } from './world'

/** What somebody has gathered after a year: 500 friends, 300 chats and 50 groups. */
export function liveThroughYear(world: World, person: string) {
  const friends = massesPeople.slice(0, 500).map(({ id }) => id)
  for (const friend of friends) befriend(world, person, friend)
  for (const friend of friends.slice(0, 300)) {
    const chat = openConversation(world, [person, friend])
    addMessages(world, chat, [{ user_id: friend, text: 'Good game!' }])
  }
  for (let count = 1; count <= 50; count++) {
    const group = newGroup(`Season ${count}`, person)
    for (const friend of friends.slice(count, count + 5)) group.members.set(friend, { role: 'member', by: person })
    groups(world).set(group.id, group)
  }
}
