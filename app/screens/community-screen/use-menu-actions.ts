import type { Action } from 'app/components/action-menu'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { goToCommunityRulesScreen, goToCommunitySettingsScreen, goToJoinCommunity } from 'app/go-to'
import { navigate } from 'app/go-to/navigate'
import type { TxKey } from 'app/i18n/translate'
import type { CommunityScreen } from 'app/models/community-store/community-screen'
import { useStores } from 'app/models/root-store/root-store-context'
import { themePalette } from 'app/theme'

interface MenuAction extends Omit<Action, 'title' | 'description'> {
  titleTx: TxKey
  descriptionTx?: TxKey
}

interface MenuPlace {
  page: CommunityScreen
  hideCommunityMenu: () => void
}

const source = 'community-screen'
const SHEET_MILLIS = 500
const red = { overrideColor: themePalette.errorRed }

type Name = 'mute' | 'guidelines' | 'invite' | 'share' | 'report' | 'leave' | 'join' | 'request'

export function useMenuActions({ page, hideCommunityMenu: close }: MenuPlace): Record<Name, MenuAction> {
  const { communityStore, mediaStore, notificationsStore, reportStore } = useStores()
  const { key: communityScreenKey, communityId, community } = page
  const isMuted = notificationsStore.isMuted('community', communityId)
  const { isBusy, run } = useTask()
  const muting = useTask()
  const closeAnd = (then: () => void) => () => {
    close()
    then()
  }

  const toggleMute = async () => {
    const change = isMuted ? notificationsStore.unmuteNotifications : notificationsStore.muteNotifications
    await muting.run(() => change('community', communityId))
    close()
  }
  const leave = async () => {
    if (community?.isOwner)
      return showGeneralAlert({
        titleTx: 'community.ownershipTransferRequired',
        messageTx: 'community.transferOwnership',
        buttons: [
          { tx: 'common.okay' },
          {
            tx: 'community.goToSettings',
            style: 'destructive',
            onPress: closeAnd(() => goToCommunitySettingsScreen(null, { communityId })),
          },
        ],
      })
    if (await run(() => communityStore.leaveCommunity(communityId))) close()
  }
  const join = async () => {
    if (community?.min_age_requirement) {
      await run(async () => void (await community.fetchAgeVerificationStatus()))
      // Users verify their age on the rules page.
      if (community.min_age_status !== 'verified')
        return closeAnd(() => goToJoinCommunity(null, { communityId, source }))()
    }
    await run(() => communityStore.joinCommunity(communityId, { source }))
  }

  return {
    mute: {
      icon: isMuted ? 'notifications' : 'muteNotifications',
      titleTx: isMuted ? 'communityMenu.unmute' : 'communityMenu.mute',
      descriptionTx: isMuted ? 'communityMenu.unmuteDescription' : 'communityMenu.muteDescription',
      disabled: muting.isBusy,
      action: () => void toggleMute(),
    },
    guidelines: {
      icon: 'book',
      titleTx: 'communityMenu.guidelines',
      descriptionTx: 'communityMenu.guidelinesDescription',
      action: closeAnd(() => goToCommunityRulesScreen(null, { communityId, source })),
    },
    invite: {
      icon: 'friendPlus',
      titleTx: 'communityMenu.invite',
      descriptionTx: 'communityMenu.inviteDescription',
      action: closeAnd(() => setTimeout(() => navigate('communityInviteScreen', { communityScreenKey }), SHEET_MILLIS)),
    },
    share: {
      icon: 'share',
      titleTx: 'communityMenu.share',
      action: closeAnd(() => void mediaStore.share({ share_type: 'community', data: { community_id: communityId } })),
    },
    report: {
      ...red,
      icon: 'report',
      titleTx: 'communityMenu.report',
      descriptionTx: 'communityMenu.reportDescription',
      action: closeAnd(() =>
        reportStore.openReportMenu({ community: { community_id: communityId, name: community?.name ?? '' } }),
      ),
    },
    leave: {
      ...red,
      icon: 'removeHollow',
      titleTx: 'communityMenu.leave',
      disabled: isBusy,
      action: () => void leave(),
    },
    join: {
      ...red,
      icon: 'circlePlus',
      titleTx: 'communityMenu.join',
      disabled: isBusy,
      action: () => void join(),
    },
    request: {
      ...red,
      icon: 'circlePlus',
      titleTx: 'communityMenu.requestToJoin',
      action: closeAnd(() => goToJoinCommunity(null, { communityId, source })),
    },
  }
}
