import { expect } from '@playwright/test'
import { localServer } from 'server/local/client'
import { conversations } from 'server/world/conversations'
import { signIn, test } from './fixtures'

const chat = {
  notification: { title: 'ben' },
  data: { object_type: 'direct-message-context', object_id: 'chat-ana-ben' },
}

for (const hasPicture of [false, true])
  test(`a ${hasPicture ? 'picture' : 'message'} that was on its way when the phone suspended the app goes on at the return`, async ({
    start,
    server,
  }) => {
    await signIn(start())
    const phone = start({ pressed: chat })
    const path = `/dm-contexts/*/dm${hasPicture ? '/media' : ''}`
    await localServer(server.url).fail({ method: 'POST', path, delayMs: 10_000, status: 0 })
    if (hasPicture) {
      await phone.press('Add a photo or video')
      await phone.press('Gallery')
    }
    await phone.type('Message ben', 'On my way')
    await phone.press('Send')
    await phone.returnAfter(60_000)
    const arrived = () => [...(conversations(server.world()).get(chat.data.object_id)?.messages.values() ?? [])]
    await expect.poll(() => arrived().map(({ text }) => text)).toContain('On my way')
  })
