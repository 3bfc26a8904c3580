import { pictureUrl } from '../pictures/picture-url'
import { part, type World } from './world'

export interface Group {
  id: string
  name: string
  img_url: string | null
  isPublic: boolean
  members: Set<string>
}

const seeds: [id: string, name: string, members: string, isPublic?: boolean][] = [
  ['sunday-squad', 'Sunday Squad', 'ana ben cara rowan'],
  ['night-shift', 'Night Shift', 'ana ben nova_k milo', true],
  ['couch-co-op', 'Couch Co-op', 'ana cara yuki fig'],
  ['five-stack', 'Five Stack or Bust', 'ben rowan rook coldbrew juniper'],
]

export const groups = part(
  () => new Map<string, Group>(),
  (all, world) => {
    for (const [id, name, members, isPublic = false] of seeds) {
      const img_url = id === 'couch-co-op' ? null : pictureUrl(world, 'emblems', id)
      all.set(id, { id, name, img_url, isPublic, members: new Set(members.split(' ').map((one) => `user-${one}`)) })
    }
  },
)

export const groupsOf = (world: World, person: string) =>
  [...groups(world).values()].filter(({ members }) => members.has(person))
