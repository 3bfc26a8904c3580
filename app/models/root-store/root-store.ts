import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { reaction } from 'mobx'
import { addDisposer, type Instance, types } from 'mobx-state-tree'
import { AdminStoreModel } from '../admin-store/admin-store'
import { AgeVerificationStoreModel } from '../age-verification-store/age-verification-store'
import { AuthStoreModel } from '../auth-store/auth-store'
import { BottomSheetStoreModel } from '../bottom-sheet-store/bottom-sheet-store'
import { CallbackStoreModel } from '../callback-store/callback-store'
import { CommunitySettingsStoreModel } from '../community-settings-store/community-settings-store'
import { CommunityStoreModel } from '../community-store/community-store'
import { ContentStoreModel } from '../content-store/content-store'
import { DeviceStoreModel } from '../device-store/device-store'
import { DirectMessageStoreModel } from '../direct-message-store/direct-message-store'
import { DiscoverStoreModel } from '../discover-store/discover-store'
import { EventStoreModel } from '../event-store/event-store'
import { FeatureFlagStoreModel } from '../feature-flag-store/feature-flag-store'
import { FriendsStoreModel } from '../friends-store/friends-store'
import { GameConnectStoreModel } from '../game-connect-store/game-connect-store'
import { GameStoreModel } from '../game-store/game-store'
import { GameVerificationStoreModel } from '../game-verification-store/game-verification-store'
import { GroupStoreModel } from '../group-store/group-store'
import { getStores } from '../helpers/lifecycle'
import { withEnvironment } from '../helpers/with-environment'
import { LFGStoreModel } from '../lfg-store/lfg-store'
import { LobbyStoreModel } from '../lobby-store/lobby-store'
import { MediaStoreModel } from '../media-store/media-store'
import { MentionsStoreModel } from '../mentions-store/mentions-store'
import { NavigationStoreModel } from '../navigation-store/navigation-store'
import { NotificationStoreModel } from '../notifications-store/notifications-store'
import { PopupStoreModel } from '../popup-store/popup-store'
import { ReportStoreModel } from '../report-store/report-store'
import { UserSettingsStoreModel } from '../user-settings-store/user-settings-store'
import { UserStatsStoreModel } from '../user-stats-store/user-stats-store'
import { UserStatusStoreModel } from '../user-status-store/user-status-store'
import { UserStoreModel } from '../user-store/user-store'
import { VoiceStoreModel } from '../voice-store/voice-store'
import { storeState } from './persistence'

/** All stores. Their lifecycle members are called in this order. */
export const RootStoreModel = types
  .model('RootStore', {
    authStore: types.optional(AuthStoreModel, {}),
    userStore: types.optional(UserStoreModel, {}),
    friendsStore: types.optional(FriendsStoreModel, {}),
    gameStore: types.optional(GameStoreModel, {}),
    gameConnectStore: types.optional(GameConnectStoreModel, {}),
    lfgStore: types.optional(LFGStoreModel, {}),
    featureFlagStore: types.optional(FeatureFlagStoreModel, {}),
    contentStore: types.optional(ContentStoreModel, {}),
    discoverStore: types.optional(DiscoverStoreModel, {}),
    lobbyStore: types.optional(LobbyStoreModel, {}),
    notificationsStore: types.optional(NotificationStoreModel, {}),
    userStatusStore: types.optional(UserStatusStoreModel, {}),
    communityStore: types.optional(CommunityStoreModel, {}),
    communitySettingsStore: types.optional(CommunitySettingsStoreModel, {}),
    navigationStore: types.optional(NavigationStoreModel, {}),
    userStatsStore: types.optional(UserStatsStoreModel, {}),
    groupStore: types.optional(GroupStoreModel, {}),
    directMessageStore: types.optional(DirectMessageStoreModel, {}),
    voiceStore: types.optional(VoiceStoreModel, {}),
    ageVerificationStore: types.optional(AgeVerificationStoreModel, {}),
    eventStore: types.optional(EventStoreModel, {}),
    gameVerificationStore: types.optional(GameVerificationStoreModel, {}),
    adminStore: types.optional(AdminStoreModel, {}),
    popupStore: types.optional(PopupStoreModel, {}),
    mediaStore: types.optional(MediaStoreModel, {}),
    bottomSheetStore: types.optional(BottomSheetStoreModel, {}),
    reportStore: types.optional(ReportStoreModel, {}),
    callbackStore: types.optional(CallbackStoreModel, {}),
    userSettingsStore: types.optional(UserSettingsStoreModel, {}),
    mentionsStore: types.optional(MentionsStoreModel, {}),
    deviceStore: types.optional(DeviceStoreModel, {}),
  })
  .extend(withEnvironment)
  .views((self) => ({
    /** The saved state by store. */
    get allSnapshotsForStorage() {
      return Object.fromEntries(
        getStores(self).flatMap(([key, { snapshotForStorage }]) =>
          snapshotForStorage ? [[key, snapshotForStorage]] : [],
        ),
      )
    },
  }))
  .actions((self) => ({
    afterCreate() {
      trackHeapEvent('root-store-after-create')
      addDisposer(
        self,
        reaction(() => self.allSnapshotsForStorage, storeState),
      )
    },
  }))

export interface RootStore extends Instance<typeof RootStoreModel> {}
