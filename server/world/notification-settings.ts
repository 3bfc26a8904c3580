import type {
  NotificationCategoryRecord,
  NotificationSectionRecord,
  NotificationSettingsChanges,
  NotificationSettingsRecord,
} from 'app/api/records/notifications'
import { communitiesOf, emblemOf } from './communities'
import { forgetKeys } from './forget'
import { onDeletion, stateSlice, type World } from './world'

type Section = Pick<NotificationSectionRecord, 'label' | 'options' | 'value'> & {
  /** Notification types that are sent, by the section's value. */
  allowNotificationsMap: Record<string, string[]>
}

const toggle = (label: string, ...types: string[]): Section => ({
  label,
  options: {},
  value: 'on',
  allowNotificationsMap: { on: types, off: [] },
})

/** Types have a variant for what friends and followed people do. */
const choice = (label: string, ...types: string[]): Section => {
  const byFriends = types.map((type) => `${type}_friend_follow`)
  return {
    label,
    options: { everyone: 'From Everyone', friends: 'From People I Know', off: 'Off' },
    value: 'everyone',
    allowNotificationsMap: { everyone: [...types, ...byFriends], friends: byFriends, off: [] },
  }
}

const categories: Record<string, { label: string; sections: Record<string, Section> }> = {
  friends: {
    label: 'Friends',
    sections: {
      requests: toggle('Friend Requests', 'friend_request', 'friend_accept'),
      followers: toggle('New Followers', 'new_follower'),
      endorsements: toggle('Endorsements', 'user_endorsement'),
    },
  },
  posts: {
    label: 'Posts & Comments',
    sections: {
      applause: choice('Applause', 'add_applause_post'),
      comments: choice('Comments', 'comment_created'),
      tags: choice('Tags', 'user_featured_on_media'),
      mentions: toggle('Mentions', 'user_mentioned_in_comment'),
      newPosts: toggle('New Posts of People I Follow', 'followed_user_media_created'),
    },
  },
  lobbies: {
    label: 'Lobbies',
    sections: {
      requests: toggle('Invitations & Requests', 'lobby_request'),
      members: toggle('New Members', 'lobby_join'),
    },
  },
  communities: {
    label: 'Communities',
    sections: {
      posts: toggle('Posts', 'community_media_created'),
      moderation: toggle('Moderation', 'community_media_tag_pending', 'community_user_report'),
    },
  },
  events: {
    label: 'Events',
    sections: {
      invitations: toggle('Invitations', 'event_invite', 'event_team_invite'),
      reminders: toggle('Reminders', 'event_starts_soon', 'event_started', 'event_ends_soon'),
      results: toggle('Results & Rewards', 'event_results', 'event_reward_available'),
    },
  },
}

interface Chosen {
  pausedUntil: string | null
  /** By the path of keys, such as "communities/night-owls/posts". */
  values: Map<string, string>
}

const settings = stateSlice(() => new Map<string, Chosen>())
onDeletion(settings, forgetKeys)

function chosenBy(world: World, person: string): Chosen {
  const chosen = settings(world).get(person) ?? { pausedUntil: null, values: new Map() }
  settings(world).set(person, chosen)
  return chosen
}

const entries = <Item>(items: Record<string, Item> = {}) => Object.entries(items)

export function notificationSettingsOf(world: World, person: string): NotificationSettingsRecord {
  const { pausedUntil, values } = chosenBy(world, person)
  const sectionsOf = (category: string, subcategory?: string) =>
    Object.fromEntries(
      entries(categories[category]?.sections).map(([key, section], order): [string, NotificationSectionRecord] => {
        const byDefault = values.get(`${category}/${key}`) ?? section.value
        const value = (subcategory && values.get(`${category}/${subcategory}/${key}`)) || byDefault
        const type = entries(section.options).length ? 'radio-select' : 'toggle'
        return [key, { ...section, key, order, type, value }]
      }),
    )
  const communities = communitiesOf(world, person).map(({ id, name, emblem }, order) => ({
    id,
    key: id,
    order,
    label: name,
    img_url: emblemOf(world, { id, emblem }),
    usesDefaults: ![...values.keys()].some((path) => path.startsWith(`communities/${id}/`)),
    sections: sectionsOf('communities', id),
  }))
  const all = entries(categories).map(([key, { label }], order): [string, NotificationCategoryRecord] => [
    key,
    {
      key,
      order,
      label,
      sections: sectionsOf(key),
      ...(key === 'communities' && { subCategories: Object.fromEntries(communities.map((one) => [one.id, one])) }),
    },
  ])
  return { pause_all_timestamp: pausedUntil, categories: Object.fromEntries(all) }
}

export function changeNotificationSettings(world: World, person: string, changes: NotificationSettingsChanges) {
  const chosen = chosenBy(world, person)
  if (changes.pause_all_timestamp !== undefined) chosen.pausedUntil = changes.pause_all_timestamp
  const keep = (path: string, sections?: Record<string, { value: string }>) => {
    for (const [key, { value }] of entries(sections)) chosen.values.set(`${path}/${key}`, value)
  }
  for (const [category, { sections, subCategories }] of entries(changes.categories)) {
    keep(category, sections)
    for (const [id, own] of entries(subCategories)) keep(`${category}/${id}`, own.sections)
  }
}

export function resetNotificationSettings(world: World, person: string, path: string) {
  const { values } = chosenBy(world, person)
  for (const one of [...values.keys()]) if (one.startsWith(`${path}/`)) values.delete(one)
}

/** Whether a push message may be visible. Types without a setting always may, unless all are paused. */
export function mayDisturb(
  world: World,
  person: string,
  { notification_type: type, data }: { notification_type: string; data?: Record<string, string> },
) {
  const { pause_all_timestamp, categories } = notificationSettingsOf(world, person)
  if (pause_all_timestamp) return false
  const groups = Object.values(categories).map((one) => one.subCategories?.[data?.community_id ?? ''] ?? one)
  const section = groups
    .flatMap(({ sections }) => Object.values(sections))
    .find(({ allowNotificationsMap = {} }) => Object.values(allowNotificationsMap).flat().includes(type))
  return section?.allowNotificationsMap?.[section.value]?.includes(type) ?? true
}
