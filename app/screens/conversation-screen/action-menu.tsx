import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { ActionMenu } from 'app/design-system'
import type { SheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToProfileScreen } from 'app/navigators/go-to'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'

interface Props {
  actionMenuRef: SheetRef
  dmContext: DirectMessageContext | null
  goToMembersScreen?(): void
}

const TYPE = 'direct-message-context'

/** The menu of a conversation. */
export const DMActionMenu = observer(function DMActionMenu({ actionMenuRef, dmContext, goToMembersScreen }: Props) {
  const { notificationsStore } = useStores()
  const navigation = useNavigation()
  const [isBusy, setIsBusy] = useState(false)
  useFocusEffect(useCallback(() => void notificationsStore.fetchMutedNotifications(), [notificationsStore]))
  if (!dmContext) return null

  const { id, context, otherUsers } = dmContext
  const isMuted = notificationsStore.isMuted(TYPE, id)
  const closing = (action?: () => void) => () => {
    actionMenuRef.current?.dismiss()
    action?.()
  }
  const mute = async () => {
    if (isBusy) return
    setIsBusy(true)
    tellFailure(await notificationsStore[isMuted ? 'unmuteNotifications' : 'muteNotifications'](TYPE, id))
    setIsBusy(false)
  }
  const [other, ...more] = otherUsers
  return (
    <ActionMenu
      sheetRef={actionMenuRef}
      snapPoints={['30%']}
      showFooterGradient={false}
      menuItems={[
        context === 'users' &&
          (other && !more.length
            ? {
                titleTx: 'directMessageScreen.viewProfile',
                leftIcon: 'profile',
                onPress: closing(() => goToProfileScreen(navigation, { userId: other.user_id })),
              }
            : { titleTx: 'directMessageScreen.seePeople', leftIcon: 'people', onPress: closing(goToMembersScreen) }),
        {
          titleTx: isMuted ? 'directMessageScreen.unmuteNotifications' : 'directMessageScreen.muteNotifications',
          leftIcon: isMuted ? 'alert' : 'mute',
          onPress: () => void mute(),
        },
      ]}
    />
  )
})
