import type { UserMediaRecord } from 'app/api/records/posts'
import type { ShareObject } from 'app/api/records/share-object'
import type { ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { goToCommunityUserOverview, goToCreatePostScreen } from 'app/go-to'
import type { Navigation } from 'app/go-to/steps'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { getSnapshot } from 'mobx-state-tree'

/** Where the post is shown. */
export interface MediaActionsPlace {
  /** The event whose media shows the post. */
  eventId?: string
  /** The community whose page shows the post. */
  communityId?: string
  /** The user's own profile shows the post. */
  isMyUserProfile?: boolean
  onDeleteUserMedia?: (post: UserMedia) => void
}

interface Options extends MediaActionsPlace {
  post?: UserMedia
  navigation: Navigation
  close: () => void
  openPenalties: () => void
}

/** The menu's items. Call it in an observer, since permissions may still be loading. */
export function useMediaActions({ post, navigation, close, openPenalties, ...place }: Options): ActionMenuItemType[] {
  const { communityStore, groupStore, mediaStore, reportStore } = useStores()
  if (!post) return []
  const { id, poster, community_id, group_id, engagementData } = post
  const { communityId, isMyUserProfile, onDeleteUserMedia } = place
  const closeAnd = (then: () => void) => () => {
    close()
    then()
  }

  const mute: ActionMenuItemType = post.areNotificationsMuted
    ? {
        titleTx: 'common.unmute',
        leftIcon: 'alert',
        onPress: closeAnd(() => void post.unmuteNotifications().then(showFailure)),
      }
    : {
        titleTx: 'common.mute',
        leftIcon: 'mute',
        onPress: closeAnd(() => void post.muteNotifications().then(showFailure)),
      }

  const deletePost = async () => {
    const result = await post.deleteUserMedia()
    if (result.kind !== 'ok') return showFailure(result)
    onDeleteUserMedia?.(post)
    close()
  }
  const removeOwnTag = async () => {
    const result = await post.rejectSelfUserMediaTag(isMyUserProfile)
    if (result.kind !== 'ok') return showFailure(result)
    close()
  }
  const removeApplause = async () => showFailure(await engagementData?.deleteApplause())

  const share = !group_id && {
    titleTx: 'common.share' as const,
    leftIcon: 'share' as const,
    onPress: closeAnd(() => void mediaStore.share(shareObjectOf(post, place.eventId))),
  }
  const applause = engagementData?.userApplauseCount ?? 0
  const unapplaud: ActionMenuItemType = {
    ...(group_id
      ? { titleTx: 'activityActionMenu.removeApplause', disabled: !applause }
      : {
          titleTx: 'mediaActionMenu.removeApplause',
          subTitleTx: 'mediaActionMenu.removeApplauseDesc',
          subTitleTxOptions: { count: applause },
        }),
    leftIcon: 'minus',
    leftIconColor: applause ? 'black' : 'grey',
    onPress: closeAnd(() => void removeApplause()),
  }
  const report: ActionMenuItemType = {
    titleTx: 'mediaActionMenu.reportPost',
    titleStyle: { color: palette.alertRed },
    ...(group_id
      ? { subTitleTx: 'mediaActionMenu.reportPostDesc', leftIcon: 'exclamation' }
      : { leftIcon: 'heySpeech' }),
    leftIconColor: 'alertRed',
    onPress: closeAnd(() => reportStore.openReportMenu({ media: { media_id: id, username: poster.name } })),
  }
  const removeTag = { titleTx: 'mediaActionMenu.removeTag', leftIcon: 'loneX' } as const
  const remove: ActionMenuItemType = {
    titleTx: 'common.delete',
    subTitleTx: 'mediaActionMenu.deleteDesc',
    leftIcon: 'trash',
    onPress: () =>
      showGeneralAlert({
        titleTx: 'mediaActionMenu.confirmDelete',
        buttons: [
          { tx: 'common.cancel', style: 'cancel' },
          { tx: 'common.delete', onPress: () => void deletePost() },
        ],
      }),
  }

  const chooseItems = (): (ActionMenuItemType | false)[] => {
    const mayEdit = post.isMyObject || communityStore.checkCommunityPermissions(community_id, 'post_for_community')
    if (mayEdit)
      return [
        mute,
        remove,
        {
          titleTx: 'common.edit',
          subTitleTx: 'mediaActionMenu.editDesc',
          leftIcon: 'edit',
          onPress: closeAnd(() =>
            goToCreatePostScreen(navigation, {
              post: getSnapshot<UserMediaRecord>(post),
              groupId: group_id ?? undefined,
            }),
          ),
        },
        share,
        unapplaud,
      ]
    if (group_id && groupStore.getGroup(group_id)?.hasPermission('manage_group'))
      return [mute, remove, unapplaud, report]
    if (communityId && communityStore.checkCommunityPermissions(communityId, 'mod_community'))
      return [
        Boolean(poster.user_id) && {
          titleTx: 'mediaActionMenu.profileOverview',
          subTitleTx: 'reportReview.removeAndBan',
          leftIcon: 'profile',
          onPress: closeAnd(() => goToCommunityUserOverview(navigation, { userId: poster.user_id ?? '', communityId })),
        },
        mute,
        report,
        { ...removeTag, subTitleTx: 'mediaActionMenu.removeTagDesc', onPress: closeAnd(openPenalties) },
        share,
        unapplaud,
      ]
    const others = group_id ? [unapplaud, report] : [report, share, unapplaud]
    if (post.isUserTagged)
      return [
        mute,
        {
          ...removeTag,
          subTitleTx: 'mediaActionMenu.removeUserTagDesc',
          onPress: () =>
            showGeneralAlert({
              titleTx: 'mediaActionMenu.confirmRemoveSelf',
              buttons: [
                { tx: 'common.cancel', style: 'cancel' },
                { tx: 'common.remove', onPress: () => void removeOwnTag() },
              ],
            }),
        },
        ...others,
      ]
    return [mute, ...others]
  }
  return chooseItems().filter((item) => item !== false)
}

function shareObjectOf({ id: media_id, community_id, user_id }: UserMedia, event_id?: string): ShareObject {
  if (event_id) return { share_type: 'event-media', data: { event_id, media_id } }
  if (community_id) return { share_type: 'community-media', data: { community_id, media_id } }
  return { share_type: 'user-media', data: { user_id, media_id } }
}
