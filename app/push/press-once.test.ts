import { getActiveRouteName } from 'app/go-to/navigation-state'
import { RootNavigation } from 'app/go-to/root-navigation'
import { openApp } from 'app/navigators/testing/open-app'
import { onPressNotification } from './press-once'

let now = 0
beforeEach(() => {
  jest.spyOn(performance, 'now').mockImplementation(() => (now += 1000)) // so that navigation never sees a double press
})

const event = (event_id: string, user_notification_id?: string) => ({
  notification_type: 'event_invite',
  event_id,
  ...(user_notification_id && { user_notification_id }),
})

test('a pressed notification opens once, as soon as navigation is ready', async () => {
  const app = openApp()
  const { rootStore } = app
  const press = (data: Record<string, string>) => app.do(() => onPressNotification(data, rootStore, undefined))
  const countPages = () => app.getPages().length - 1

  rootStore.navigationStore.setIsNavigationReady(false)
  await press(event('e1', 'n1'))
  expect(countPages()).toBe(0)
  await app.do(() => rootStore.navigationStore.setIsNavigationReady(true))
  expect(getActiveRouteName(RootNavigation.getRootState())).toBe('eventDetailsScreen')
  await press(event('e1', 'n1')) // reported again by the system
  expect(countPages()).toBe(1)

  await press(event('e2'))
  await press(event('e3'))
  expect(countPages()).toBe(3) // without an id each press counts
})
