import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { storesForEachTest } from 'app/models/testing/start-stores'
import type { RouteParams } from 'app/navigators/routes'
import { MutualFriendsListScreen } from './mutual-friends-list-screen'

const app = storesForEachTest('ana')

const Stack = createNativeStackNavigator<RouteParams>()

const open = (params: RouteParams['mutualFriendsListScreen']) =>
  render(
    <RootStoreProvider value={app.stores}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="mutualFriendsListScreen" component={MutualFriendsListScreen} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </RootStoreProvider>,
  )

test('the mutual friends of an open profile load', async () => {
  app.stores.navigationStore.getOrCreateUserProfileScreen('profile', 'user-ben')
  open({ userProfileScreenKey: 'profile' })
  await screen.findByText('cara')
})

test('a failed load offers a retry instead of an empty list', async () => {
  app.stores.navigationStore.getOrCreateUserProfileScreen('profile', 'user-ben')
  await app.local.fail({ method: 'GET', path: '/friends/*/mutual', status: 500 })
  open({ userProfileScreenKey: 'profile' })
  const retry = await screen.findByText('Try again')
  expect(screen.queryByText('No Mutual Friends')).toBeNull()
  fireEvent.click(retry)
  await screen.findByText('cara')
})
