import type { Cases } from '../testing/cases'
import type { homeFeed } from './home-feed'

export const homeFeedCases: Cases<typeof homeFeed> = {
  fetchHomeFeed: { asks: 'GET /home-feed', gives: 'feed' },
  fetchHomeFeedMore: { args: [7, 14], asks: 'GET /home-feed-more?limit=7&offset=14', gives: 'feed' },
  getHomeTiles: { asks: 'GET /strapi/home-tiles', gives: 'homeTiles' },
  setUserContentViewed: { args: ['contentType', 'contentId'], asks: 'POST /user-viewed-content/contentType/contentId' },
}
