import { getOpenRoute, type Navigation, push, pushScreenSequence, show } from './steps'

export const isUserOnEventDetailsScreen = (navigation: Navigation, eventId: string) => {
  const route = getOpenRoute(navigation)
  return Boolean(route?.name.includes('eventDetails') && route.params?.eventId === eventId)
}

export const goToEventResultsScreen = (navigation: Navigation, { eventId }: { eventId: string }) => {
  const params = { eventId, initialTabName: 'results' } as const
  if (isUserOnEventDetailsScreen(navigation, eventId)) show(navigation, 'eventDetailsScreen', params, true)
  else push(navigation, 'eventDetailsScreen', params)
}

export const goToEventResultsAllMembersScreen = (
  navigation: Navigation,
  { eventId, groupId }: { eventId: string; groupId: string },
) =>
  pushScreenSequence(navigation, [
    !isUserOnEventDetailsScreen(navigation, eventId) && {
      screen: 'eventDetailsScreen',
      params: { eventId, initialTabName: 'results' },
    },
    { screen: 'eventResultsAllMembersScreen', params: { eventId, groupId } },
  ])

export const goToEventTeamScreen = (
  navigation: Navigation,
  eventId: string,
  teamId: string,
  { skipEventScreen = false, skipJoinTeamScreen = false } = {},
) =>
  pushScreenSequence(navigation, [
    !skipEventScreen && { screen: 'eventDetailsScreen', params: { eventId } },
    !skipJoinTeamScreen && { screen: 'joinTeamScreen', params: { eventId } },
    { screen: 'viewTeamScreen', params: { eventId, teamId } },
  ])
