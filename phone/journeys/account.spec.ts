import { expect } from '@playwright/test'
import { externalAccountOf } from 'server/world/external-accounts'
import { test } from './fixtures'

test('badges can be put in order with a screen reader', async ({ start, platform }) => {
  const phone = start()
  await phone.press('Profile')
  await phone.press('Edit')
  await phone.press('Manage Badges')
  const handle = () => phone.see('Place of Night Shift')
  const { accessible, accessibilityRole, role } = (await handle()).props
  // A role that iOS doesn't know takes the place of the older one.
  if (platform === 'ios') expect([accessible, accessibilityRole, role]).toEqual([true, 'adjustable', undefined])
  phone.screen.send(await handle(), 'topAccessibilityAction', { actionName: 'increment' })
  await expect.poll(async () => (await handle()).props.accessibilityValue).toMatchObject({ text: 'Displayed, place 1' })
})

test('an outside account is linked in the system’s browser', async ({ start, server }) => {
  const phone = start()
  await phone.press('Friends')
  await phone.press('Settings')
  await phone.press('Additional Connections')
  await phone.press('Twitch')
  await expect.poll(() => externalAccountOf(server.world(), 'user-ana', 'twitch')).toBeTruthy()
})
