import type { Cases } from '../testing/cases'
import type { communitySettings } from './community-settings'

const photo = 'data:image/png;base64,AA=='

export const communitySettingsCases: Cases<typeof communitySettings> = {
  updateCommunity: [
    {
      args: [
        {
          community_id: 'communityId',
          name: 'name',
          description: 'description',
          bio: '',
          store_url: 's',
          website_url: 'w',
        },
      ],
      asks: 'POST /communities/communityId',
      form: { description: 'description', name: 'name', store_url: 's', website_url: 'w' },
    },
    {
      args: [{ community_id: 'communityId', image: photo, bannerImage: photo, bio: 'bio', is_private: 0 }],
      asks: 'POST /communities/communityId',
      form: { image: 'image/jpeg', bannerImage: 'image/jpeg', bio: 'bio', is_private: '0' },
    },
  ],
  deactivateCommunty: { args: ['communityId'], asks: 'POST /communities/communityId/deactivate' },
  reactivateCommunty: { args: ['communityId'], asks: 'POST /communities/communityId/reactivate' },
  transferOwnership: {
    args: ['communityId', 'newOwnerUserId'],
    asks: 'POST /communities/communityId/transfer-ownership/newOwnerUserId',
  },
  fetchCommunityActionButtonSettings: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/settings/action-buttons',
    gives: 'buttons',
  },
  updateCommunityActionButtonSettings: {
    args: ['communityId', { store: true }],
    asks: 'PATCH /communities/communityId/settings/action-buttons',
    sends: { settings: { store: true } },
  },
  fetchCommunityTwitchChannels: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/twitch-channels',
    gives: 'twitchChannels',
  },
  fetchUsersTwitchChannel: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/users/twitch-channels',
    gives: 'twitchChannels',
  },
  addCommunityStreamer: {
    args: ['communityId', { channel_name: 'c' }],
    asks: 'POST /communities/communityId/twitch-channels',
    sends: { channel_name: 'c' },
  },
  deleteCommunityStreamer: {
    args: ['communityId', 'channelId'],
    asks: 'DELETE /communities/communityId/twitch-channels/channelId',
  },
  getSpotlightGroups: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/settings/spotlight-groups',
    gives: 'data',
  },
  patchSpotlightGroups: {
    args: ['communityId', { allMembersVisible: true }],
    asks: 'PATCH /communities/communityId/settings/spotlight-groups',
    sends: { settings: { allMembersVisible: true } },
    gives: 'data',
  },
  getSpotlightManage: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/spotlight-users/manage',
    gives: 'data',
  },
  postSpotlightUsers: {
    args: ['communityId', ['a', 'b']],
    asks: 'POST /communities/communityId/spotlight-users',
    sends: { spotlightUsers: ['a', 'b'] },
    gives: 'data',
  },
  delSpotlightUsers: {
    args: ['communityId', 'entryId', [{ user_id: 'u' }]],
    asks: 'DELETE /communities/communityId/spotlight-users/entryId',
    sends: { spotlightUsers: [{ user_id: 'u' }] },
    gives: 'data',
  },
}
