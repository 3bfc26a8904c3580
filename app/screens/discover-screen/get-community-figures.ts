import { translate, translatePlural } from 'app/i18n/translate'

const milestones: [from: number, text: string][] = [
  [200, '200+'],
  [100, '100-200'],
  [50, '50-100'],
  [10, '10-50'],
]

/** Member counts are only shown as ranges, to keep the exact numbers private. */
export const getMemberMilestone = (count = 0) => milestones.find(([from]) => count >= from)?.[1] ?? '1-10'

/** 1999 as "1.9k": never rounded up. */
export function abbreviatedNumber(count = 0) {
  if (count < 1000) return String(count)
  return count < 1_000_000 ? `${Math.floor(count / 100) / 10}k` : `${Math.floor(count / 100_000) / 10}m`
}

type Counts = { membersCount: number | null; eventsCount: number | null; postsCount: number | null }

/** "50-100 Members • 1 Event • 1.2k Posts", without counts of zero. */
export const getCommunityFigures = ({ membersCount, eventsCount, postsCount }: Counts) =>
  [
    membersCount && translate('discoverScreen.membersCount', { count: getMemberMilestone(membersCount) }),
    eventsCount && countOf('discoverScreen.eventCount', eventsCount),
    postsCount && countOf('discoverScreen.postCount', postsCount),
  ]
    .filter(Boolean)
    .join(' • ')

const countOf = (tx: 'discoverScreen.eventCount' | 'discoverScreen.postCount', count: number) =>
  count === 1 ? translatePlural(tx, { count }) : translate(`${tx}Plural`, { count: abbreviatedNumber(count) })
