import { CommonActions } from '@react-navigation/native'
import { navigationPush } from './navigate'
import { RootNavigation } from './root-navigation'
import { openApp } from './testing/open-app'

test('a page that is covered or closed already takes no other page along when it goes back', async () => {
  const app = openApp()
  const openPages = () =>
    RootNavigation.getRootState()
      ?.routes?.map(({ name }) => name)
      .slice(1)
  await app.do(() => navigationPush('lfgHandoffScreen'))
  await app.do(() => navigationPush('accountPrivacyScreen'))
  await app.do(() => navigationPush('allFriendsScreen'))
  const source = RootNavigation.getRootState()?.routes?.[2]?.key
  const goBack = () => app.container()?.dispatch({ ...CommonActions.goBack(), source })

  await app.do(goBack)
  expect(openPages()).toEqual(['lfgHandoffScreen', 'allFriendsScreen'])
  await app.do(goBack)
  expect(openPages()).toEqual(['lfgHandoffScreen', 'allFriendsScreen'])
})
