import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { InAppNotificationProvider } from 'app/services/in-app-notification'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { SuggestedGroupMembers } from './group-screen/suggested-group-members'
import { InviteGroupMembersScreen } from './invite-group-members-screen'

const Stack = createNativeStackNavigator()

test('an invited user shows as invited until the invitation is undone', async () => {
  const ben = { user_id: 'user-ben', username: 'ben', profilePicUrl: null }
  const stores = RootStoreModel.create(
    {
      groupStore: { groups: { lads: { id: 'lads', name: 'Lads', suggestedMembers: [ben] } } },
      friendsStore: { friends: { 'user-ben': { id: 'user-ben', username: 'ben' } } },
    },
    new Environment(),
  )
  const { api } = stores.environment
  jest.spyOn(api, 'getGroupMemberRoles').mockResolvedValue({ kind: 'ok', memberRoles: [] })
  jest.spyOn(api, 'getGroupInvitedMembers').mockResolvedValue({ kind: 'ok', invitedMembers: [] })
  const group = stores.groupStore.groups.get('lads')
  const navigation = createNavigationContainerRef()
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <RootStoreProvider value={stores}>
        <InAppNotificationProvider>
          <NavigationContainer ref={navigation}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="group">{() => group && <SuggestedGroupMembers group={group} />}</Stack.Screen>
              <Stack.Screen
                name="inviteGroupMembersScreen"
                component={InviteGroupMembersScreen as never}
                initialParams={{ groupID: 'lads' }}
              />
            </Stack.Navigator>
          </NavigationContainer>
        </InAppNotificationProvider>
      </RootStoreProvider>
    </SafeAreaInsetsContext>,
  )
  const press = (name: string) => act(async () => screen.getAllByRole('button', { name }).at(-1)?.click())
  await act(async () => navigation.navigate('inviteGroupMembersScreen' as never))
  await press('Invite ben')
  await press('Done')
  expect(screen.getByText('Invite Sent')).toBeTruthy()
  const now = Date.now()
  jest.spyOn(Date, 'now').mockReturnValue(now + 2000)
  await press('Undo')
  expect(screen.queryByText('Invite Sent')).toBeNull()
})
