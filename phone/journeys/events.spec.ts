import { events } from 'app/i18n/en/events'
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
