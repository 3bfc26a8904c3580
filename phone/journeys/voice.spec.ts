import { expect } from '@playwright/test'
import { crowdId } from 'server/world/crowd'
import { test } from './fixtures'

test('the voice service follows the call’s buttons, and members who join are shown', async ({ start, platform }) => {
  const phone = start()
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Join with Voice')
  await phone.see('in voice chat')
  const sound = { muted: false, deafened: false, leaderMuted: false, leaderDeafened: false }
  phone.voice.join(8, crowdId('nova_k'), { action: 'audio_state', user_id: crowdId('nova_k'), ...sound })
  await phone.see('N nova_k in voice chat')
  await phone.press('Mute')
  await phone.see('Unmute')

  // Android may recreate the activity during a call.
  phone.close()
  phone.open('main')
  await phone.press('Voice Connect: Ranked until we drop')
  await phone.see('Unmute')
  await phone.press('Leave Voice')
  await phone.see('Join with Voice')

  await expect
    .poll(() => phone.voice.calls)
    .toEqual(
      expect.arrayContaining([
        { name: 'joinChannelWithUserAccount', params: expect.objectContaining({ userAccount: 'user-ana' }) },
        { name: 'muteLocalAudioStream', params: { mute: true } },
        { name: 'leaveChannel', params: {} },
      ]),
    )
  // Android revokes the microphone in the background unless a notification shows the call.
  const ofNotification = () => phone.calls.filter(({ name }) => /displayNotification|stopForegroundService/.test(name))
  await expect.poll(() => ofNotification().length > 1).toBe(platform === 'android')
  // The notification must show before the user is back in the game, and the voice engine takes a second to start.
  const first = (method: string) => phone.calls.findIndex(({ name }) => name.endsWith(method))
  expect(first('.displayNotification')).toBeLessThan(first('.callApi'))
})

test('a denied microphone shows one dialog, which leads to the settings', async ({ start }) => {
  const phone = start()
  phone.voice.blockMicrophone()
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Join with Voice')
  await phone.choose('Settings')
  await expect.poll(() => phone.calls.some(({ name }) => name.endsWith('openSettings'))).toBe(true)
  expect(phone.dialogs).toHaveLength(0)
})

test('a call that breaks in the background is rejoined', async ({ start }) => {
  const phone = start()
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Join with Voice')
  await phone.see('in voice chat')
  phone.voice.breakBehindGame()
  const joins = () => phone.voice.calls.filter(({ name }) => name === 'joinChannelWithUserAccount').length
  await expect.poll(joins).toBe(2)
})
