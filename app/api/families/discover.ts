import type { Page } from 'app/api/records/common'
import type {
  RecommendedCommunityRecord,
  RecommendedUserRecord,
  SearchCommunityRecord,
  SearchEventRecord,
  SearchHistoryRecord,
} from 'app/api/records/discover'
import type { UserWithSocialInfoRecord } from 'app/api/records/people'
import type { UserMediaRecord } from 'app/api/records/posts'
import type { Http } from '../http'
import { path } from '../path'

export const discover = ({ get, post, remove }: Http) => ({
  getDiscoverRecommendedUsers: () =>
    get('/discover-recommended/users', (recommendedUsers: RecommendedUserRecord[]) => ({ recommendedUsers })),
  hideDiscoverRecommendedUser: (userId: string) => post(path`/user-hidden-recommended-user/hide/${userId}`),
  getDiscoverRecommendedCommunities: () =>
    get('/discover-recommended/communities', (recommendedCommunities: RecommendedCommunityRecord[]) => ({
      recommendedCommunities,
    })),
  getDiscoverRecommendedPosts: (limit = 20, offset = 0) =>
    get(
      '/discover-recommended/posts',
      ({ content, pagination }: Page<UserMediaRecord>) => ({ recommendedPosts: content, pagination }),
      { params: { limit, offset } },
    ),

  searchUsers: (q: string, limit = 20, offset = 0) =>
    get('/search/user', ({ content, pagination }: Page<UserWithSocialInfoRecord>) => ({ users: content, pagination }), {
      params: { q, limit, offset },
    }),
  searchCommunities: (q: string, limit = 20, offset = 0) =>
    get(
      '/search/community',
      ({ content, pagination }: Page<SearchCommunityRecord>) => ({ communities: content, pagination }),
      { params: { q, limit, offset } },
    ),
  searchEvents: (q: string, limit = 20, offset = 0) =>
    get('/search/event', ({ content, pagination }: Page<SearchEventRecord>) => ({ events: content, pagination }), {
      params: { q, limit, offset },
    }),
  searchMedia: (q: string, limit = 20, offset = 0) =>
    get('/search/user-media', ({ content, pagination }: Page<UserMediaRecord>) => ({ media: content, pagination }), {
      params: { q, limit, offset },
    }),

  getUserSearchHistory: () =>
    get('/user-search-history', (searchHistory: SearchHistoryRecord[]) => ({ searchHistory })),
  postUserSearchHistory: ({ object_type, ...found }: { object_type: string; object_id?: string; text?: string }) =>
    post(path`/user-search-history/${object_type}`, found),
  deleteUserSearchHistory: (searchHistoryId: string) => remove(path`/user-search-history/${searchHistoryId}`),
})
