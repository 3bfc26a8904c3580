import { conversations } from './conversations'
import { showAuthor } from './messages'
import { notifications } from './notifications'
import type { Person } from './people'
import { posts } from './posts'
import { deleteUpload } from './uploads'
import type { World } from './world'

/** Deletes the old picture, and replaces its URL wherever it was stored. */
export function changePortrait(world: World, person: Person, url: string) {
  const old = person.profilePicUrl
  person.profilePicUrl = url
  for (const conversation of conversations(world).values()) showAuthor(world, conversation, person)
  for (const { tags } of posts(world).values())
    for (const tag of tags?.users ?? []) if (tag.id === person.id) tag.img_url = url
  for (const news of notifications(world).values())
    for (const one of news) if (one.icon_img_url && one.icon_img_url === old) one.icon_img_url = url
  deleteUpload(world, old ?? '')
}
