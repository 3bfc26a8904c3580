import { expect } from '@playwright/test'
import { localServer } from 'server/local/client'
import { settle } from '../user/places'
import { test } from './fixtures'

test('ana expands replies and comments on a post', async ({ start }) => {
  const phone = start()
  await phone.press('Comments: 10')
  await phone.see('nova_k')
  await phone.press('― Show 2 replies ―')
  await phone.press('― Show 3 replies ―')
  // Expanding replies scrolls their comment to the top, even if others were expanded before.
  const { tag } = await phone.see('I leave you alone for one evening and this happens.')
  await expect.poll(() => phone.screen.boxes().get(tag)?.top).toBeLessThan(phone.screen.window.height / 3)
  await phone.type('Comment as ana...', 'Well played')
  await phone.press('Post')
  await phone.see('Well played')
})

test('a comment stays visible above the keyboard while ana replies to it', async ({ start }) => {
  const phone = start()
  await phone.press('Comments: 10')
  await phone.press('Reply')
  const { tag } = await phone.see('Replying')
  await settle(phone, 700)
  await expect.poll(() => phone.screen.boxes().get(tag)?.top).toBeLessThan(phone.keyboard.top())
})

test('a clip that another app shares opens in the composer once, whether the app was open or not', async ({
  start,
  server,
}) => {
  const clips = ['owl_owl_owl', 'fox_fox_fox'].map((id) => `https://www.youtube.com/watch?v=${id}`)
  const phone = start({ shared: `Look: ${clips[0]}` })
  await phone.see('Create a Post')
  phone.share(`And this: ${clips[1]}`)
  const asked = async () =>
    (await localServer(server.url).requests()).flatMap(({ path, body }) => (path.endsWith('/url/validate') ? body : []))
  await expect.poll(asked).toEqual(clips.map((url) => ({ url })))
})

test('a half-written post is restored after a change of the system’s settings or a restart', async ({
  start,
  platform,
}) => {
  let phone = start()
  await phone.see('Good to see you, Ana!')
  const openComposer = async () => {
    await phone.press('Create')
    await phone.press('Create Post')
  }
  await openComposer()
  await phone.type('Type Something...', 'Half of a long story')
  if (platform === 'android') phone.recreate()
  else phone = start() // iPhones keep the pages
  await phone.see('Good to see you, Ana!')
  await openComposer()
  await phone.see('Half of a long story')
})
