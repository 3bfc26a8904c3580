import type { ObjectType } from 'app/api/records/object-types'
import { types } from 'mobx-state-tree'
import { CommunityScreenModel } from '../community-store/community-screen'
import { ApplauseScreenModel } from '../content-store/applause-screen'
import { CommentsScreenModel } from '../content-store/comments-screen'
import { GroupScreenModel } from '../group-store/group-screen'
import { ServerDrivenMatchHistoryScreenModel } from '../user-stats-store/server-driven-match-history-screen'
import { UserProfileScreenModel } from '../user-store/user-profile-screen'
import { keepScreens } from './keep-screens'
import { ServerDrivenScreenModel } from './server-driven-screen'

export const ScreensModel = types
  .model({
    userProfileScreens: types.map(UserProfileScreenModel),
    communityScreens: types.map(CommunityScreenModel),
    commentScreens: types.map(CommentsScreenModel),
    groupScreens: types.map(GroupScreenModel),
    applauseScreens: types.map(ApplauseScreenModel),
    serverDrivenScreens: types.map(ServerDrivenScreenModel),
    serverDrivenMatchHistoryScreens: types.map(ServerDrivenMatchHistoryScreenModel),
  })
  .extend((self) => {
    const profile = keepScreens(
      () => self.userProfileScreens,
      (key, userId: string) => ({ key, userId }),
    )
    const community = keepScreens(
      () => self.communityScreens,
      (key, communityId: string) => ({ key, communityId }),
    )
    const comments = keepScreens(
      () => self.commentScreens,
      (key, objectType: ObjectType, objectId: string) => ({ key, objectType, objectId }),
    )
    const group = keepScreens(
      () => self.groupScreens,
      (key, groupId: string) => ({ key, groupId }),
    )
    const applause = keepScreens(
      () => self.applauseScreens,
      (key, object_type: string, object_id: string) => ({ key, object_type, object_id }),
    )
    const serverDriven = keepScreens(
      () => self.serverDrivenScreens,
      (_, url: string) => ({ url }),
    )
    const matchHistory = keepScreens(
      () => self.serverDrivenMatchHistoryScreens,
      (_, game_id: string, user_id: string) => ({ game_id, user_id }),
    )
    return {
      views: {
        getUserProfileScreenFromKey: profile.get,
        getCommunityScreenFromKey: community.get,
        getCommentsScreenFromKey: comments.get,
        getGroupScreenFromKey: group.get,
        getApplauseScreenFromKey: applause.get,
        getServerDrivenScreenFromKey: serverDriven.get,
        getServerDrivenMatchHistoryScreenFromKey: matchHistory.get,
      },
      actions: {
        getOrCreateUserProfileScreen: profile.getOrCreate,
        getOrCreateCommunityScreen: community.getOrCreate,
        getOrCreateCommentsScreen: comments.getOrCreate,
        getOrCreateGroupScreen: group.getOrCreate,
        getOrCreateApplauseScreen: applause.getOrCreate,
        getOrCreateServerDrivenScreen: serverDriven.getOrCreate,
        getOrCreateServerDrivenMatchHistoryScreen: matchHistory.getOrCreate,
        removeUserProfileScreen: profile.remove,
        removeCommunityScreen: community.remove,
        removeCommentsScreen(key: string) {
          comments.get(key)?.keepDrafts()
          comments.remove(key)
        },
        removeGroupScreen: group.remove,
        removeApplauseScreen: applause.remove,
        removeServerDrivenScreen: serverDriven.remove,
        removeServerDrivenMatchHistoryScreen: matchHistory.remove,
      },
    }
  })
