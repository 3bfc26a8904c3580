import type { TestEvent, TestUser } from 'app/models/admin-store/admin-store'
import { compareText } from 'app/utils/compare-text'
import { includesText } from 'app/utils/text'

const inOrder = (one: string, other: string) => compareText(one.toLowerCase(), other.toLowerCase())

/** Participants of the chosen event come first. */
export function findUsers(users: TestUser[], text: string, participants: TestUser[] | null) {
  const known = new Set(participants?.map(({ user_id }) => user_id))
  return users
    .filter(({ username }) => includesText(username, text))
    .sort(
      (one, other) =>
        Number(known.has(other.user_id)) - Number(known.has(one.user_id)) || inOrder(one.username, other.username),
    )
}

export const findEvents = (events: TestEvent[], text: string) =>
  events
    .filter(({ id, name }) => includesText(name, text) || includesText(id, text))
    .sort((one, other) => inOrder(one.name, other.name))
