import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import { TopTabs } from 'app/components/tab-view/top-tabs'
import { getScreenPath } from 'app/go-to/navigation-state'
import { tabs } from 'app/navigators/home-tabs'
import { eagerRoute } from 'app/navigators/route'
import { stack } from 'app/navigators/stack'

const navigations: Record<string, NavigationProp<ParamListBase>> = {}
const createPage = (name: string) => () => {
  navigations[name] = useNavigation()
  return null
}
const page = eagerRoute(createPage)
const pageWithTabs = eagerRoute(() => () => (
  <TopTabs.Navigator tabBar={() => <></>}>
    <TopTabs.Screen name="info" getComponent={() => createPage('info')} />
  </TopTabs.Navigator>
))

const Root = stack({
  home: tabs({ 'Home Tab': stack({ feed: page, profile: page }) }),
  friends: page,
  event: pageWithTabs,
  settings: stack({ overview: page, about: page, games: stack({ list: page, game: page }) }),
}).getComponent('')

const open = async (...pages: string[]) => {
  const ref = createNavigationContainerRef<ParamListBase>()
  render(
    <NavigationContainer ref={ref}>
      <Root />
    </NavigationContainer>,
  )
  for (const name of pages) await act(async () => ref.navigate(name))
  return {
    goBack: (name: string) => act(async () => navigations[name]?.goBack()),
    pressBackKey: () => act(async () => ref.goBack()),
    top: () => getScreenPath(ref.getRootState()),
  }
}

test.each([
  { opened: ['friends', 'event', 'settings'], from: 'overview', left: 'event::info' },
  { opened: ['friends', 'event', 'settings', 'about'], from: 'about', left: 'settings::overview' },
  { opened: ['friends', 'settings', 'games'], from: 'list', left: 'settings::overview' },
  { opened: ['friends', 'settings', 'games', 'game'], from: 'game', left: 'settings::games::list' },
  { opened: ['friends', 'event'], from: 'info', left: 'friends' },
  { opened: ['profile'], from: 'profile', left: 'home::Home Tab::feed' },
])('$from closes only itself, even if it goes back twice', async ({ opened, from, left }) => {
  const app = await open(...opened)
  await app.goBack(from)
  expect(app.top()).toBe(left)
  await app.goBack(from)
  expect(app.top()).toBe(left)
})

test('a page of a covered inner stack closes that stack, not what covers it', async () => {
  const app = await open('settings', 'event')
  await app.goBack('overview')
  expect(app.top()).toBe('event::info')
  await app.pressBackKey()
  expect(app.top()).toBe('home::Home Tab::feed')
})

test('a press of the back key closes one page, wherever that is', async () => {
  const app = await open('event', 'settings', 'games', 'game')
  const tops = []
  for (let press = 0; press < 4; press++) {
    await app.pressBackKey()
    tops.push(app.top())
  }
  expect(tops).toEqual(['settings::games::list', 'settings::overview', 'event::info', 'home::Home Tab::feed'])
})
