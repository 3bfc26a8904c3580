import { useConfirmationModal } from 'app/components/confirmation-modal'
import { useLoad } from 'app/components/use-load'
import { ActionMenu, type ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import { type SheetRef, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'

interface Target {
  id: string
  name: string
  img_url?: string | null
}

const titles = {
  event: 'userProfile.selectAnEvent',
  community: 'userProfile.selectACommunity',
  group: 'userProfile.selectAGroup',
} as const
type Kind = keyof typeof titles

/** Invites a friend to the lobby, or to one of the user's events, communities or groups. */
export const InviteMenu = observer(function InviteMenu({ sheetRef, userId }: { sheetRef: SheetRef; userId: string }) {
  const { communityStore, eventStore, groupStore, lobbyStore } = useStores()
  const showConfirmationModal = useConfirmationModal()
  const picker = useSheetRef()
  const [kind, setKind] = useState<Kind>('event')
  const { run } = useTask()

  const invite = async (ask: () => Promise<{ kind: string }>) => {
    if (!(await run(ask))) return
    sheetRef.current?.dismiss()
    picker.current?.dismiss()
    showConfirmationModal({ icon: 'checkLine', tx: 'userProfile.invitationSent' })
  }

  const choose = (next: Kind): ActionMenuItemType => ({
    titleTx: `actionButtons.${next}`,
    rightIcon: 'grayCarrot',
    onPress() {
      setKind(next)
      picker.current?.present()
    },
  })

  const targets: Record<Kind, readonly Target[]> = {
    event: eventStore.userEvents.filter((event) => event && !event.hasEnded),
    community: communityStore.userCommunities,
    group: groupStore.groupsArr,
  }
  const lists = {
    community: { state: communityStore.communitiesState, onRetry: () => void communityStore.fetchUserCommunities() },
    group: { state: groupStore.groupsState, onRetry: () => void groupStore.getUserGroups() },
  }
  const inviteTo: Record<Kind, (id: string) => Promise<{ kind: string }>> = {
    event: (id) => communityStore.inviteFriendsToEvent(id, [userId]),
    community: (id) => communityStore.inviteFriendsToCommunity(id, [userId]),
    group: (id) => groupStore.sendGroupInvites(id, [userId]),
  }

  return (
    <>
      <ActionMenu
        sheetRef={sheetRef}
        snapPoints={['70%']}
        showFooterGradient={false}
        actionMenuTitle={translate('userProfile.inviteUserTo')}
        menuItems={[
          lobbyStore.isInLobby && {
            titleTx: 'lookingForGroupScreen.currentLobby',
            subTitleText: lobbyStore.lobbyName,
            onPress: () => void invite(() => lobbyStore.requestLobby({ userIds: [userId], gameId: null })),
          },
          choose('event'),
          choose('community'),
          choose('group'),
        ]}
      />
      <ActionMenu
        sheetRef={picker}
        snapPoints={['70%']}
        showFooterGradient={false}
        actionMenuTitle={translate(titles[kind])}
        goBack={() => picker.current?.dismiss()}
        listHeaderComponent={
          kind === 'event' ? (
            <EventsState isEmpty={!targets.event.length} />
          ) : targets[kind].length ? undefined : (
            <ListState {...lists[kind]} tx="userProfile.nothingToInviteTo" />
          )
        }
        menuItems={targets[kind].map(({ id, name, img_url }) => ({
          titleText: name,
          leftImgSource: img_url ? { uri: img_url } : undefined,
          onPress: () => void invite(() => inviteTo[kind](id)),
        }))}
      />
    </>
  )
})

/** Loads the user's events, which otherwise load only in the tab of events. */
function EventsState({ isEmpty }: { isEmpty: boolean }) {
  const { state, reload } = useLoad(useStores().eventStore.fetchEventsTabEvents)
  return isEmpty ? <ListState state={state} onRetry={reload} tx="userProfile.nothingToInviteTo" /> : null
}
