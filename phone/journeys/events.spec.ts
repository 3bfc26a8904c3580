import { expect } from '@playwright/test'
import { events } from 'app/i18n/en/events'
import { localServer } from 'server/local/client'
import { settle } from '../user/places'
import { under, type View } from '../views/view'
import { test } from './fixtures'

test('ana joins an event', { tag: '@small' }, async ({ start }) => {
  const phone = start()
  await phone.press('Events')
  await phone.scrollTo('Coffee Break Cup')
  await phone.press('Coffee Break Cup')
  await phone.press('Join')
  await phone.press(events.eventDetails.termsCheckboxText)
  await phone.press('Join')
  await phone.see('You have successfully joined Coffee Break Cup. GLHF!')
})

test('a failed pull on an event’s entry requirements causes an alert', async ({ start, server }) => {
  const phone = start({ link: 'com.tolva://open?linkType=communityEvent&eventId=event-duo-night' })
  await phone.press('Join')
  await phone.see('Step 1: Complete entry requirements')
  await settle(phone)
  await localServer(server.url).fail({ method: 'GET', path: '*/requirements', status: 500 })
  const views = phone.screen.views().flatMap(under)
  phone.screen.send(views.findLast(({ props }) => props.refreshing === false) as View, 'topRefresh')
  await expect.poll(() => phone.dialogs.length).toBe(1)
})
