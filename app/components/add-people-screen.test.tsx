import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { AddPeopleScreen } from './add-people-screen'

const people = ['rowan', 'Banner', 'cleo'].map((username) => ({ id: username, username, profilePicUrl: null }))
const Stack = createNativeStackNavigator()

const open = async (showDone: boolean) => {
  const friendsSelected = jest.fn(() => new Promise<void>(() => {}))
  render(
    <RootStoreProvider value={RootStoreModel.create({}, new Environment())}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="add">
            {() => (
              <AddPeopleScreen showDone={showDone} fetchData={async () => people} friendsSelected={friendsSelected} />
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </RootStoreProvider>,
  )
  await screen.findByRole('button', { name: 'Select cleo' })
  return friendsSelected
}
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
const search = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } })
const offered = () => people.map(({ id }) => id).filter((id) => screen.queryByRole('button', { name: `Select ${id}` }))

test('selected people are returned once, in list order, even while a search hides them', async () => {
  const friendsSelected = await open(true)
  press('Done') // nothing ticked yet
  expect(friendsSelected).not.toHaveBeenCalled()
  press('Select cleo')
  press('Select rowan')
  search('AN')
  expect(offered()).toEqual(['rowan', 'Banner'])
  press('Done')
  press('Back')
  expect(friendsSelected.mock.calls).toEqual([[[people[0], people[2]]]])
})

test('after a failure, Back leaves the page without resubmitting', async () => {
  const friendsSelected = await open(false)
  friendsSelected.mockResolvedValue()
  press('Select cleo')
  press('Back')
  await act(async () => {})
  press('Back')
  expect(friendsSelected).toHaveBeenCalledTimes(1)
})

test('going back returns an empty list when none is ticked', async () => {
  const friendsSelected = await open(false)
  press('Select cleo')
  press('Select cleo')
  press('Back')
  expect(friendsSelected.mock.calls).toEqual([[[]]])
})
