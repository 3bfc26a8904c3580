import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { hasAccessToContacts } from 'app/platform/contacts'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { getContacts, type PhoneContact } from './get-contacts'
import { InviteStep } from './invite-step'
import { PermissionStep } from './permission-step'

/** Finds friends among the phone's contacts, and offers to invite the others. Also the last step of onboarding. */
export const InviteFriendsScreen = observer(function InviteFriendsScreen({
  navigation,
  route: { params },
}: ScreenProps<'inviteFriendsScreen'>) {
  const { friendsStore, navigationStore } = useStores()
  const isOnboarding = params?.isOnboarding ?? false
  const [isStarting, setIsStarting] = useState(!isOnboarding)
  const [isRefused, setIsRefused] = useState(false)
  const [contacts, setContacts] = useState<PhoneContact[]>()

  const read = useCallback(async () => {
    const found = await getContacts()
    setContacts(found)
    setIsRefused(!found)
  }, [])

  useEffect(() => {
    friendsStore.fetchFriendData()
    if (isOnboarding) return
    const start = async () => {
      if (await hasAccessToContacts().catch(() => false)) await read()
      setIsStarting(false)
    }
    void start()
  }, [friendsStore, isOnboarding, read])

  const steps = {
    goBack: isOnboarding ? undefined : navigation.goBack,
    skip: isOnboarding ? () => navigationStore.setShowAuthFlow(false) : undefined,
  }
  return contacts ? (
    <InviteStep {...steps} contacts={contacts} />
  ) : (
    <PermissionStep {...steps} isLoading={isStarting} isRefused={isRefused} onInvite={read} />
  )
})
