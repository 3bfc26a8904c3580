import { navigate } from 'app/go-to/navigate'
import { applySnapshot } from 'mobx-state-tree'
import { openApp, signedIn } from './testing/open-app'

test('a sign-out while joining returns to the welcome page, even from a page that can’t be left', async () => {
  const app = openApp({})
  await app.do(() => navigate('gamesStack', { screen: 'addGamesScreen', params: { signUp: true } }))
  expect(app.getPages()).toEqual(['loginNavigator::gamesStack::addGamesScreen'])
  await app.do(() => applySnapshot(app.rootStore.userStore, signedIn.userStore))
  await app.do(() => app.rootStore.userStore.logout())
  expect(app.getPages()).toEqual(['loginNavigator::welcomeScreen'])
})
