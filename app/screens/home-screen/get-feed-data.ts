import { translate } from 'app/i18n/translate'
import type { HomeFeed } from 'app/models/content-store/home-feed'

/** In display order. */
const keys = ['featured', 'lfgBeacons', 'friendActivity', 'patchNotes', 'content'] as const

type SectionKey = (typeof keys)[number]

export type FeedSection = {
  [Key in SectionKey]: { key: Key; title: string; data: HomeFeed[Key][number][] }
}[SectionKey]

/** The sections of the home feed that have something to show. */
export const getFeedData = (feed: HomeFeed) =>
  keys
    .map((key) => ({ key, title: translate(`homeScreen.${key}`), data: feed[key].slice() }) as FeedSection)
    .filter(({ data }) => data.length > 0)
