import type { HomeFeedRecord } from 'app/api/records/home-feed'
import type { Http } from '../http'
import { path } from '../path'

export const homeFeed = ({ get, post }: Http) => ({
  fetchHomeFeed: () => get('/home-feed', (feed: HomeFeedRecord) => ({ feed })),
  /** The following pages; an empty one is the last. */
  fetchHomeFeedMore: (limit: number, offset: number) =>
    get('/home-feed-more', (feed: Pick<HomeFeedRecord, 'content'>) => ({ feed }), { params: { limit, offset } }),
  getHomeTiles: () => get('/strapi/home-tiles', (homeTiles: unknown) => ({ homeTiles })),
  setUserContentViewed: (contentType: string, contentId: string) =>
    post(path`/user-viewed-content/${contentType}/${contentId}`),
})
