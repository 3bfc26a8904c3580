import type { ActionButtonSettings, StreamerAddition } from 'app/api/records/community-settings'
import { cast, flow } from 'mobx-state-tree'
import { askedAt, callApi, invalidate, okIfGone, send } from '../helpers/call-api'
import { onlyValid, replaceItems } from '../helpers/lists'
import { type AdministeredCommunity, type Answer, askAbout } from './administered-community'
import { TwitchChannelModel } from './appearance-records'

/** The buttons on top of the community's page: its shop, website, streamers and special event. */
export const buttonActions = (self: AdministeredCommunity) => ({
  fetchCommunityActionButtonSettings: flow(function* (): Answer {
    const result = yield* askAbout(self, 'buttons', (api, id) => api.fetchCommunityActionButtonSettings(id))
    if (result.kind === 'ok') self.communityActionButtonSettings = result.buttons
    return result
  }),
  /** Optimistic: reverted if the request fails. */
  showActionButton: flow(function* (communityId: string, button: keyof ActionButtonSettings, isShown: boolean): Answer {
    invalidate(self, 'buttons')
    const settings = { ...self.communityActionButtonSettings, [button]: isShown }
    self.communityActionButtonSettings = settings
    const result = yield* callApi(self, (api) => api.updateCommunityActionButtonSettings(communityId, settings))
    if (result.kind !== 'ok' && result.kind !== 'stale' && self.communityId === communityId)
      self.communityActionButtonSettings = { ...self.communityActionButtonSettings, [button]: !isShown }
    return result
  }),

  fetchCommunityTwitchChannels: flow(function* (): Answer {
    const result = yield* askAbout(self, 'streamers', (api, id) => api.fetchCommunityTwitchChannels(id))
    if (result.kind === 'ok') self.communityTwitchChannels = cast(onlyValid(TwitchChannelModel, result.twitchChannels))
    return result
  }),
  fetchUsersTwitchChannel: flow(function* (): Answer {
    const result = yield* askAbout(self, 'channels', (api, id) => api.fetchUsersTwitchChannel(id))
    if (result.kind === 'ok') replaceItems(self.usersTwitchChannels, result.twitchChannels)
    return result
  }),
  addCommunityStreamer: (communityId: string, streamer: StreamerAddition) =>
    send(callApi(self, (api) => api.addCommunityStreamer(communityId, streamer))),
  deleteCommunityStreamer: (communityId: string, channelId: string) =>
    send(okIfGone(callApi(self, (api) => api.deleteCommunityStreamer(communityId, channelId)))),

  fetchCommunityCurrentEvent: flow(function* (): Answer {
    const result = yield* askAbout(self, 'featured events', (api, id) => api.fetchCommunityCurrentEvent(id))
    if (result.kind === 'ok')
      self.communityCurrentEvent = cast(self.rootStore.eventStore.addEvents(result.events, askedAt(result)))
    return result
  }),
  fetchCommunityEvents: flow(function* (): Answer {
    const result = yield* askAbout(self, 'events', (api, id) => api.fetchCommunityEvents(id))
    if (result.kind === 'ok')
      self.communityEvents = cast(self.rootStore.eventStore.addEvents(result.events, askedAt(result)))
    return result
  }),
  addCommunityCurrentEvent: (communityId: string, eventId: string) =>
    send(callApi(self, (api) => api.addCommunityCurrentEvent(communityId, eventId))),
  deleteCommunityCurrentEvent: (communityId: string, eventId: string) =>
    send(okIfGone(callApi(self, (api) => api.deleteCommunityCurrentEvent(communityId, eventId)))),
})
