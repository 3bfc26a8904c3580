import { fireEvent, screen } from '@testing-library/react'
import { CS2_GAME_ID } from 'app/config/build-config'
import type { HomeTabParams } from 'app/navigators/routes'
import { openApp } from 'app/navigators/testing/open-app'
import {
  closeSearchPages,
  goToCommentScreen,
  goToCommunityScreen,
  goToEventDetailsScreen,
  goToEventResultsScreen,
  goToEventTeamScreen,
  goToGenericMatchDetailsScreen,
  goToGroupScreen,
  goToHomeScreen,
  goToLFGScreen,
  goToProfileScreen,
  goToTabs,
} from '.'
import { navigate } from './navigate'

const HOME = 'homeStack::Home Drawer::Home Tabs::Home Tab'
const DISCOVER = 'homeStack::Home Drawer::Home Tabs::Discover Tab'

let now = 0
let app: ReturnType<typeof openApp>

beforeEach(() => {
  jest.spyOn(performance, 'now').mockImplementation(() => now)
  app = openApp()
})

/** One step per second. */
const after = async (...steps: (() => void)[]) => {
  for (const step of steps) {
    now += 1000
    await app.do(step)
  }
  return app.getPages().slice(1)
}

const selectTab = (tab: keyof HomeTabParams) => () =>
  navigate('homeStack', { screen: 'Home Drawer', params: { screen: 'Home Tabs', params: { screen: tab } } })
const toEvent = () => goToEventDetailsScreen(null, { eventId: 'e1' })
const match = { userId: 'user-ben', gameId: 'valorant-id', matchId: 'm1' }

test.each<[string, (() => void)[], string[]]>([
  [
    'a person',
    [() => goToProfileScreen(null, { userId: 'user-ben' })],
    [`${HOME}::userProfileNavigator::userProfileScreen`],
  ],
  [
    'a person found on the discover tab',
    [selectTab('Discover Tab'), () => goToProfileScreen(null, { userId: 'user-ben' })],
    [`${DISCOVER}::userProfileNavigator::userProfileScreen`],
  ],
  [
    'oneself',
    [() => goToProfileScreen(null, { userId: 'user-ana' })],
    ['homeStack::Home Drawer::Home Tabs::Profile Tab::userProfileScreen'],
  ],
  [
    'a community found on the discover tab',
    [selectTab('Discover Tab'), () => goToCommunityScreen(null, { communityId: 'c1' })],
    [`${DISCOVER}::communityNav::communityScreen`],
  ],
  ['a group', [selectTab('Discover Tab'), () => goToGroupScreen(null, { groupId: 'g1' })], [`${HOME}::groupScreen`]],
  [
    'a match, from a page that covers the tabs',
    [toEvent, () => goToGenericMatchDetailsScreen(null, match)],
    ['eventDetailsScreen', `${HOME}::userProfileNavigator::matchDetails`],
  ],
  [
    'the pages above a team',
    [() => goToEventTeamScreen(null, 'e1', 't1')],
    ['eventDetailsScreen', 'joinTeamScreen', 'viewTeamScreen'],
  ],
  [
    'the comments on an event over the event',
    [() => goToCommentScreen(app.container(), { objectType: 'event', objectId: 'e1' })],
    ['eventDetailsScreen', 'commentsScreen'],
  ],
  [
    'the comments on the event on screen',
    [toEvent, () => goToCommentScreen(app.container(), { objectType: 'event', objectId: 'e1' })],
    ['eventDetailsScreen', 'commentsScreen'],
  ],
  [
    'the results of the event on screen, in place',
    [toEvent, () => goToEventResultsScreen(app.container(), { eventId: 'e1' })],
    ['eventDetailsScreen'],
  ],
  [
    'nothing for a game without matches',
    [() => goToGenericMatchDetailsScreen(null, { ...match, gameId: 'chess' })],
    [],
  ],
])('opens %s', async (_, steps, expected) => {
  expect(await after(...steps)).toEqual(expected)
})

test('a match opens on the home tab, from any tab', async () => {
  await after(selectTab('Events Tab'), () => goToGenericMatchDetailsScreen(null, match))
  expect(app.getPages()).toEqual([`${HOME}::userProfileNavigator::matchDetails`])
})

test('leaving the search pages returns to home as it was', async () => {
  await after(selectTab('Events Tab'), toEvent, () => goToLFGScreen())
  expect(app.getPages()).toEqual(['homeStack::Home Drawer::LFG Stack::LFG'])
  await after(() => app.container()?.goBack())
  expect(app.getPages()).toEqual(['homeStack::Home Drawer::Home Tabs::Events Tab::eventsScreen'])
  await after(
    () => goToLFGScreen(),
    toEvent,
    () => goToTabs(app.container()),
  )
  expect(app.getPages()).toEqual(['homeStack::Home Drawer::Home Tabs::Events Tab::eventsScreen'])
})

test('the search pages close without closing the pages above them', async () => {
  const toBen = () => goToProfileScreen(null, { userId: 'user-ben' })
  await after(() => goToLFGScreen(), toBen, toEvent, closeSearchPages)
  expect(app.getPages()).toEqual([
    `${HOME}::homeScreen`,
    `${HOME}::userProfileNavigator::userProfileScreen`,
    'eventDetailsScreen',
  ])
})

test.each<[string, () => void]>([
  ['a community', () => goToCommunityScreen(null, { communityId: 'c1' })],
  ['a match', () => goToGenericMatchDetailsScreen(null, match)],
])('a press on the selected tab leads from %s to the first page of that tab', async (_, open) => {
  const pressTab = (name: string) => () => fireEvent.click(screen.getAllByRole('tab', { name }).at(-1) as HTMLElement)
  await after(selectTab('Events Tab'), open, pressTab('Home'))
  expect(app.getPages()).toEqual([`${HOME}::homeScreen`])
})

test('going home closes the pages over the tabs', async () => {
  await after(toEvent, () => goToCommentScreen(null, { objectType: 'user-media', objectId: 'p1' }))
  expect(await after(() => goToHomeScreen(app.container()))).toEqual([])
})

test('ids from a link stay inside their part of the server path', async () => {
  const open = () => app.container()?.getCurrentRoute()?.params
  await after(() => goToGenericMatchDetailsScreen(null, { userId: '../x?y=', gameId: CS2_GAME_ID, matchId: 'm1' }))
  expect(open()).toEqual({ url: `/server-driven-ui/games/${CS2_GAME_ID}/..%2Fx%3Fy%3D/match-details/m1` })
})

test('a comment on the object on screen is shown in place', async () => {
  const object = { objectType: 'user-media', objectId: 'p1' } as const
  await after(() => goToCommentScreen(app.container(), object))
  const key = app.container()?.getCurrentRoute()?.key ?? ''
  const comments = app.rootStore.navigationStore.getOrCreateCommentsScreen(key, object.objectType, object.objectId)
  expect(await after(() => goToCommentScreen(app.container(), { ...object, scrollToCommentId: 'c7' }))).toHaveLength(1)
  expect(comments.scrollToComment).toMatchObject({ commentId: 'c7', shouldHighlight: true, delay: 500 })
})

test('a quick second tap opens nothing, also where taps open several pages', async () => {
  await app.do(() => {
    now += 1000
    goToProfileScreen(null, { userId: 'user-ben' })
    goToProfileScreen(null, { userId: 'user-cara' })
    goToEventTeamScreen(null, 'e1', 't1', { skipEventScreen: true, skipJoinTeamScreen: true })
    goToCommentScreen(null, { objectType: 'user-media', objectId: 'p1' })
  })
  expect(app.getPages().slice(1)).toEqual([`${HOME}::userProfileNavigator::userProfileScreen`, 'viewTeamScreen'])
})

test.each(['Home Tab', 'Discover Tab'] as const)('going back closes a profile opened on the %s', async (tab) => {
  await after(selectTab(tab), () => goToProfileScreen(null, { userId: 'user-ben' }))
  expect(await after(() => app.container()?.goBack())).toEqual([])
})
