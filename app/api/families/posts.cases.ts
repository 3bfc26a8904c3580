import type { Cases } from '../testing/cases'
import type { posts } from './posts'

const photo = 'data:image/png;base64,AA=='
const plainPost = { commenting_disabled: 'false', is_public: 'true', text: '', text_entities: '[]' }

export const postsCases: Cases<typeof posts> = {
  fetchUserActivities: {
    args: [{ user_id: 'userId' }],
    asks: 'GET /users/userId/activity-feed?limit=20&offset=0',
    gives: 'data',
  },
  fetchUserActivityItem: { args: ['activityId'], asks: 'GET /user-activities/activityId', gives: 'activity' },
  updateUserActivity: {
    args: ['activityId', { is_public: false }],
    asks: 'PATCH /user-activities/activityId',
    sends: { is_public: false },
  },
  deleteUserActivity: { args: ['activityId'], asks: 'DELETE /user-activities/activityId' },
  fetchUserMedia: {
    args: [{ user_id: 'userId', limit: 10, offset: 20 }],
    asks: 'GET /user/userId/media?limit=10&offset=20',
    gives: 'data',
  },
  fetchUserMediaItem: { args: ['mediaId'], asks: 'GET /user-media/mediaId', gives: 'media' },
  fetchUserMediaObject: { args: ['mediaId'], asks: 'GET /user-media/mediaId', gives: 'media' },
  postMedia: [
    {
      args: [
        {
          text: 'two\nlines',
          text_entities: [{ type: 'user' }],
          file: { uri: photo, type: 'video/mp4' },
          width: 4,
          height: 0,
          group_id: 'groupId',
          community_id: 'communityId',
          is_public: false,
        },
      ],
      asks: 'POST /communities/communityId/media',
      form: {
        commenting_disabled: 'false',
        is_public: 'false',
        text: 'two\nlines',
        text_entities: '[{"type":"user"}]',
        width: '4',
        file: 'video/mp4',
      },
      gives: 'mediaFileObject',
    },
    {
      args: [{ shareObject: { share_type: 'youtube', data: { url: 'u', videoUrl: 'v' } } }],
      asks: 'POST /user-media/youtube',
      form: { ...plainPost, url: 'u' },
      gives: 'mediaFileObject',
    },
    {
      args: [
        {
          group_id: 'groupId',
          shareObject: { share_type: 'match-details', data: { match_stats_id: 'm', user_id: 'u', game_id: 'g' } },
        },
      ],
      asks: 'POST /groups/groupId/media/match-details',
      form: { ...plainPost, user_id: 'u', game_id: 'g', match_stats_id: 'm' },
      gives: 'mediaFileObject',
    },
    {
      args: [{ shareObject: { share_type: 'event', data: { event_id: 'e' } } }],
      asks: 'POST /user-media/event-share',
      form: { ...plainPost, event_id: 'e' },
      gives: 'mediaFileObject',
    },
    {
      args: [{ shareObject: { share_type: 'twitch-clip', data: { url: 'u' } } }],
      asks: 'POST /user-media/twitch-clips',
      form: { ...plainPost, url: 'u' },
      gives: 'mediaFileObject',
    },
    {
      args: [{ shareObject: { share_type: 'video', data: { url: 'u' } } }],
      asks: 'POST /user-media',
      form: { ...plainPost, url: 'u' },
      gives: 'mediaFileObject',
    },
  ],
  updateUserMedia: {
    args: ['mediaId', { text: 'text' }],
    asks: 'PATCH /user-media/mediaId',
    sends: { text: 'text' },
    gives: 'mediaObject',
  },
  deleteUserMedia: { args: ['mediaId'], asks: 'DELETE /user-media/mediaId' },
  setupUserMediaTags: {
    args: ['mediaId', { users: ['a'] }],
    asks: 'POST /user-media/mediaId/tags',
    sends: { users: ['a'] },
  },
  rejectUserTaggedMedia: { args: ['mediaId'], asks: 'DELETE /user-media/mediaId/user-tag' },
  validateUserMediaExternalUrl: {
    args: ['url'],
    asks: 'POST /user-media/url/validate',
    sends: { url: 'url' },
    gives: 'externalMedia',
  },
}
