import { ObjectTypes } from 'app/api/records/object-types'
import { hasPassed } from 'app/dates/has-passed'
import { type Instance, types } from 'mobx-state-tree'
import { safeBoolean, safeNumber, safeServerDate, safeString } from '../helpers/fields'
import { PaginationInfoModel } from '../helpers/pagination'
import { EventUserMediaModel } from '../media-store/media-store'
import { CommentModel } from '../records/comment'
import { TolvaObjectModel } from '../records/tolva-object'
import {
  EventPublicTeamOptionModel,
  EventRepresentCommunityOptionModel,
  EventRequirementModel,
} from './event-requirement'
import { EventResultsModel, EventStructureModel } from './event-results'
import { EventRewardModel } from './event-reward'
import { EventTeamInvitedUserModel, EventTeamInviteModel, EventTeamModel } from './event-team'
import { getRewardSections } from './reward-sections'

const text = types.maybeNull(types.string)

export interface EventHowToWin extends Instance<typeof EventHowToWinModel> {}
const EventHowToWinModel = types.model('HowToWin', {
  /** The id of the structure that it explains. */
  id: types.identifier,
  event_id: types.string,
  type: types.string,
  title: text,
  sub_title: text,
  how_many: types.number,
  img_url: text,
  updated_at: safeServerDate(),
  created_at: safeServerDate(),
  gameSettings: types.map(types.string),
  grouping_event_requirement_id: safeString(),
})

const EventSpotlightMediaModel = types.model('EventSpotlightMediaModel', {
  id: types.identifier,
  /** "video", "image", or newer than this app. */
  type: types.string,
  media_url: safeString(),
  thumbnail_img_url: safeString(),
  width_original: safeNumber(null),
  height_original: safeNumber(null),
})

/** Loaded by separate requests: the server's event record lacks these fields. */
const clientFields = {
  /** The event's media on each of its open pages, by the page's key. */
  mediaMap: types.map(types.array(types.safeReference(EventUserMediaModel, { acceptsUndefined: false }))),
  paginationInfoMap: types.map(PaginationInfoModel),
  results: types.maybeNull(EventResultsModel),
  /** The user's own team. */
  currentTeam: types.maybeNull(EventTeamModel),
  inviteableFriends: types.array(EventTeamInvitedUserModel),
  pendingInvites: types.array(EventTeamInviteModel),
  representCommunityOptions: types.array(EventRepresentCommunityOptionModel),
  publicTeamOptions: types.array(EventPublicTeamOptionModel),
  /** When the server last reported new results. */
  latestResultsDatapushTimestamp: safeServerDate(),
}
export const clientFieldNames = Object.keys(clientFields) as (keyof typeof clientFields)[]

const isPast = (time: Date | null) => time !== null && hasPassed(time)

export const EventModelBase = TolvaObjectModel.named('Event')
  .props({
    objectType: types.optional(types.literal(ObjectTypes.event), ObjectTypes.event),
    community_id: text,
    game_id: text,
    name: types.string,
    event_type: types.string,
    img_url: types.string,
    spotlightMedia: types.array(EventSpotlightMediaModel),
    details: types.string,
    start_timestamp: safeServerDate(),
    end_timestamp: safeServerDate(),
    join_closes_at: safeServerDate(),
    eventJoinClosed: safeBoolean(),
    location: safeString('Online'),
    /** "finalized" once nothing changes any more. */
    results_state: text,
    archived: types.number,
    updated_at: safeServerDate(),
    created_at: safeServerDate(),
    hostName: safeString(),
    hostImgUrl: safeString(),
    hostVerified: safeBoolean(),
    typeText: safeString(),
    is_featured: safeNumber(),
    /** Date string: when the results became final. */
    finalized_at: safeString(),
    /** "upcoming", "ongoing", "completed" or "ended". */
    eventState: safeString(null),
    hasRewardsRequiringAction: safeBoolean(),
    /** The user is in as soon as the team is full. */
    pendingFullTeam: safeBoolean(),
    gameName: safeString(),
    hasUserSaved: safeBoolean(),
    hasUserJoined: safeBoolean(),
    howToWin: types.array(EventHowToWinModel),
    requirements: types.array(EventRequirementModel),
    rewards: types.array(EventRewardModel),
    topComment: types.maybeNull(CommentModel),
    /** 0 for a draft. */
    published: safeNumber(),
    structures: types.array(EventStructureModel),
    dynamicLinkUrl: safeString(null),
    ...clientFields,
  })
  .volatile(() => ({
    /** The user's latest choice, while it is being saved. */
    pendingSaved: null as boolean | null,
    loadingEvent: false,
    loadingJoin: false,
    loadingRequirements: false,
    loadingRewards: false,
    loadingResults: false,
  }))
  .views((self) => ({
    get displaySaved() {
      return self.pendingSaved ?? Boolean(self.hasUserSaved)
    },
    get hasStarted() {
      return self.eventState ? self.eventState !== 'upcoming' : isPast(self.start_timestamp)
    },
    get hasEnded() {
      return self.eventState ? ['ended', 'completed'].includes(self.eventState) : isPast(self.end_timestamp)
    },
    get isLoading() {
      return self.loadingEvent
    },
    get isLoadingJoin() {
      return self.loadingJoin
    },
    get isLoadingRequirements() {
      return self.loadingRequirements || self.loadingEvent
    },
    get isLoadingRewards() {
      return self.loadingRewards || self.loadingEvent
    },
    get isLoadingResults() {
      return self.loadingResults
    },
  }))
  .views((self) => ({
    get requirementsMet() {
      return self.requirements.every(({ status }) => status === 'fulfilled')
    },
    get nonTeamRequirementsMet() {
      return self.requirements.every(({ type, status }) => type === 'full-team' || status === 'fulfilled')
    },
    /** From 0 to 1. */
    get requirementProgress() {
      const met = self.requirements.filter(({ status }) => status === 'fulfilled').length
      return self.requirements.length && met / self.requirements.length
    },
    get isTeamEvent() {
      return self.requirements.some(({ type }) => type === 'full-team')
    },
    get isPublicTeamEvent() {
      return self.requirements.some(({ type }) => type === 'public-team')
    },
    get publicTeamRequirement() {
      return self.requirements.find(({ type }) => type === 'public-team')
    },
    get selectedPublicTeam() {
      return self.publicTeamOptions.find(({ isSelected }) => isSelected)
    },
    getTeamById(id: string) {
      if (self.currentTeam?.id === id) return self.currentTeam
      return self.pendingInvites.find(({ event_team_id }) => event_team_id === id)?.eventTeam ?? null
    },
  }))
  .views((self) => ({
    /** Whether the user can leave the event. */
    get canConcedeEvent() {
      return Boolean(self.hasUserJoined) && !(self.isTeamEvent ? self.hasStarted : self.hasEnded)
    },
    /** The public team can't be changed once the event has started. */
    get publicTeamSelectionLocked() {
      return self.hasStarted && Boolean(self.selectedPublicTeam)
    },
  }))
  .views((self) => ({
    get leaderboardStructures() {
      return self.results?.structures.filter(({ type }) => type === 'leaderboard')
    },
    get challengeStructures() {
      return self.results?.structures.filter(({ type }) => ['challenge', 'streak-challenge'].includes(type))
    },
    howToWinForStructure: (id: string) => self.howToWin.find((entry) => entry.id === id),
    getReward: (id: string) => self.rewards.find((reward) => reward.id === id),
    get structuresAndRewardsForEventRewardsSection() {
      return getRewardSections(self.rewards)
    },
    /** Id of the user's group, to whose own leaderboard the structures link. */
    get eventGroupingId() {
      const id = self.howToWin.find((entry) => entry.grouping_event_requirement_id)?.grouping_event_requirement_id
      return self.requirements.find((requirement) => requirement.id === id)?.groupId
    },
  }))
  .views((self) => ({
    mediaForKey: (key: string) => self.mediaMap.get(key),
    paginationInfoForKey: (key: string) => self.paginationInfoMap.get(key),
    isLoadingForKey: (key: string) => self.paginationInfoMap.get(key)?.isLoading ?? false,
    isRefreshingForKey: (key: string) => self.paginationInfoMap.get(key)?.isRefreshing ?? false,
    isEndOfFeedForKey: (key: string) => self.paginationInfoMap.get(key)?.isEndOfFeed ?? false,
  }))
