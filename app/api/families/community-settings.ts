import type {
  ActionButtonSettings,
  SpotlightGroupsRecord,
  SpotlightPlacement,
  SpotlightUserRecord,
  StreamerAddition,
  TwitchChannelRecord,
} from 'app/api/records/community-settings'
import { createImagePayload, form } from '../form'
import type { Http } from '../http'
import { path } from '../path'

interface CommunityChanges {
  community_id: string
  image?: string | null
  bannerImage?: string | null
  name?: string
  description?: string
  bio?: string | null
  game_ids?: string[]
  is_private?: number | null
  store_url?: string | null
  website_url?: string | null
}

const readChannels = (twitchChannels: TwitchChannelRecord[]) => ({ twitchChannels })
const readGroups = (data: SpotlightGroupsRecord) => ({ data })

/** A community's public appearance. */
export const communitySettings = ({ get, post, patch, remove }: Http) => ({
  updateCommunity: ({ community_id, name, description, ...changes }: CommunityChanges) =>
    post(
      path`/communities/${community_id}`,
      form({
        image: createImagePayload(changes.image),
        bannerImage: createImagePayload(changes.bannerImage),
        game_ids: changes.game_ids?.join(','),
        description,
        name,
        bio: changes.bio || undefined,
        is_private: changes.is_private,
        store_url: changes.store_url,
        website_url: changes.website_url,
      }),
    ),
  deactivateCommunty: (communityId: string) => post(path`/communities/${communityId}/deactivate`),
  reactivateCommunty: (communityId: string) => post(path`/communities/${communityId}/reactivate`),
  transferOwnership: (communityId: string, newOwnerUserId: string) =>
    post(path`/communities/${communityId}/transfer-ownership/${newOwnerUserId}`),

  fetchCommunityActionButtonSettings: (communityId: string) =>
    get(path`/communities/${communityId}/settings/action-buttons`, (buttons: ActionButtonSettings) => ({ buttons })),
  updateCommunityActionButtonSettings: (communityId: string, settings: ActionButtonSettings) =>
    patch(path`/communities/${communityId}/settings/action-buttons`, { settings }),

  fetchCommunityTwitchChannels: (communityId: string) =>
    get(path`/communities/${communityId}/twitch-channels`, readChannels),
  /** The streaming channels that members have linked. */
  fetchUsersTwitchChannel: (communityId: string) =>
    get(path`/communities/${communityId}/users/twitch-channels`, readChannels),
  addCommunityStreamer: (communityId: string, streamer: StreamerAddition) =>
    post(path`/communities/${communityId}/twitch-channels`, streamer),
  deleteCommunityStreamer: (communityId: string, channelId: string) =>
    remove(path`/communities/${communityId}/twitch-channels/${channelId}`),

  getSpotlightGroups: (communityId: string) =>
    get(path`/communities/${communityId}/settings/spotlight-groups`, readGroups),
  patchSpotlightGroups: (communityId: string, settings: SpotlightGroupsRecord) =>
    patch(path`/communities/${communityId}/settings/spotlight-groups`, { settings }, readGroups),
  getSpotlightManage: (communityId: string) =>
    get(path`/communities/${communityId}/spotlight-users/manage`, (data: SpotlightUserRecord[]) => ({ data })),
  /** Adds members, and updates their titles and order. */
  postSpotlightUsers: (communityId: string, spotlightUsers: SpotlightPlacement[]) =>
    post(path`/communities/${communityId}/spotlight-users`, { spotlightUsers }, (data: unknown) => ({ data })),
  delSpotlightUsers: (
    communityId: string,
    spotlightEntryId: string,
    spotlightUsers: Pick<SpotlightPlacement, 'user_id' | 'spotlight_group'>[],
  ) =>
    remove(path`/communities/${communityId}/spotlight-users/${spotlightEntryId}`, (data: unknown) => ({ data }), {
      data: { spotlightUsers },
    }),
})
