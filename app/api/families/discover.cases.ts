import type { Cases } from '../testing/cases'
import type { discover } from './discover'

const page = { content: ['a'], pagination: {} }

export const discoverCases: Cases<typeof discover> = {
  getDiscoverRecommendedUsers: { asks: 'GET /discover-recommended/users', gives: 'recommendedUsers' },
  hideDiscoverRecommendedUser: { args: ['userId'], asks: 'POST /user-hidden-recommended-user/hide/userId' },
  getDiscoverRecommendedCommunities: { asks: 'GET /discover-recommended/communities', gives: 'recommendedCommunities' },
  getDiscoverRecommendedPosts: {
    args: [10, 30],
    asks: 'GET /discover-recommended/posts?limit=10&offset=30',
    reply: page,
    gives: { recommendedPosts: ['a'], pagination: {} },
  },
  searchUsers: [
    {
      args: ['two words'],
      asks: 'GET /search/user?q=two%20words&limit=20&offset=0',
      reply: page,
      gives: { users: ['a'], pagination: {} },
    },
    {
      args: ['a', 10, 20],
      asks: 'GET /search/user?q=a&limit=10&offset=20',
      reply: page,
      gives: { users: ['a'], pagination: {} },
    },
  ],
  searchCommunities: {
    args: ['q'],
    asks: 'GET /search/community?q=q&limit=20&offset=0',
    reply: page,
    gives: { communities: ['a'], pagination: {} },
  },
  searchEvents: {
    args: ['q'],
    asks: 'GET /search/event?q=q&limit=20&offset=0',
    reply: page,
    gives: { events: ['a'], pagination: {} },
  },
  searchMedia: {
    args: ['q'],
    asks: 'GET /search/user-media?q=q&limit=20&offset=0',
    reply: page,
    gives: { media: ['a'], pagination: {} },
  },
  getUserSearchHistory: { asks: 'GET /user-search-history', gives: 'searchHistory' },
  postUserSearchHistory: {
    args: [{ object_type: 'community', object_id: 'id', text: 'text' }],
    asks: 'POST /user-search-history/community',
    sends: { object_id: 'id', text: 'text' },
  },
  deleteUserSearchHistory: { args: ['searchHistoryId'], asks: 'DELETE /user-search-history/searchHistoryId' },
}
