import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { ActionMenu, type ActionMenuItemType } from 'app/design-system'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { goToEventDetailsScreen, goToEventTeamScreen, goToGroupScreen, goToProfileScreen } from 'app/go-to'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { useMutedConversation } from './use-muted-conversation'

interface Props {
  actionMenuRef: SheetRef
  dmContext: DirectMessageContext | null
  goToMembersScreen?(): void
}

export const DMActionMenu = observer(function DMActionMenu({ actionMenuRef, dmContext, goToMembersScreen }: Props) {
  const { notificationsStore } = useStores()
  const navigation = useNavigation()
  const { isMuted, toggle } = useMutedConversation(dmContext?.id)
  useFocusEffect(useCallback(() => void notificationsStore.fetchMutedNotifications(), [notificationsStore]))
  if (!dmContext) return null

  const { context, object_id, event_id: eventId, otherUsers } = dmContext
  const objectId = object_id ?? ''
  const [other, ...more] = otherUsers
  const entries: Record<string, ActionMenuItemType[] | undefined> = {
    users: [
      other && !more.length
        ? {
            titleTx: 'directMessageScreen.viewProfile',
            leftIcon: 'profile',
            onPress: () =>
              goToProfileScreen(navigation, {
                userId: other.user_id,
                username: other.username,
                profilePicUrl: other.profilePicUrl,
              }),
          }
        : { titleTx: 'directMessageScreen.seePeople', leftIcon: 'people', onPress: () => goToMembersScreen?.() },
    ],
    'event-teams': [
      {
        titleTx: 'directMessageScreen.viewTeam',
        leftIcon: 'kingsShadow',
        onPress: () =>
          goToEventTeamScreen(navigation, eventId, objectId, { skipEventScreen: true, skipJoinTeamScreen: true }),
      },
      {
        titleTx: 'directMessageScreen.viewEvent',
        leftIcon: 'calendar',
        onPress: () => goToEventDetailsScreen(navigation, { eventId }),
      },
    ],
    groups: [
      {
        titleTx: 'directMessageScreen.viewGroup',
        leftIcon: 'people',
        onPress: () => goToGroupScreen(navigation, { groupId: objectId }),
      },
    ],
  }
  const closing = (item: ActionMenuItemType): ActionMenuItemType => ({
    ...item,
    onPress: () => {
      actionMenuRef.current?.dismiss()
      item.onPress?.()
    },
  })
  return (
    <ActionMenu
      sheetRef={actionMenuRef}
      snapPoints={['30%']}
      showFooterGradient={false}
      menuItems={[
        ...(entries[context ?? '']?.map(closing) ?? []),
        {
          titleTx: isMuted ? 'directMessageScreen.unmuteNotifications' : 'directMessageScreen.muteNotifications',
          leftIcon: isMuted ? 'alert' : 'mute',
          onPress: toggle,
        },
      ]}
    />
  )
})
