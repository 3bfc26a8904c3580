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
  // On iOS, `role` would override `accessibilityRole`, even with a role that iOS doesn't know.
  if (platform === 'ios') expect([accessible, accessibilityRole, role]).toEqual([true, 'adjustable', undefined])
  phone.screen.send(await handle(), 'topAccessibilityAction', { actionName: 'increment' })
  await expect.poll(async () => (await handle()).props.accessibilityValue).toMatchObject({ text: 'Displayed, place 1' })
})

test('an external account is linked in the system’s browser', async ({ start, server }) => {
  const phone = start()
  await phone.press('Friends')
  await phone.press('Settings')
  await phone.press('Additional Connections')
  await phone.press('Twitch')
  await expect.poll(() => externalAccountOf(server.world(), 'user-ana', 'twitch')).toBeTruthy()
})
