/** @jest-environment node */
import { ask } from '../routes/rights/ask'
import { form, picture } from '../routes/rights/right'
import { setStage } from '../routes/rights/stage'
import { uploads } from './uploads'

test('deleted and replaced uploads are no longer stored', async () => {
  const world = setStage()
  const send = async (request: string, fields?: Parameters<typeof form>[0]) =>
    JSON.parse((await ask(world, 'owner', request, fields && form(fields))).text)
  await send('POST /upload-profile-pic', { image: picture })
  const chat = await send('GET /groups/group/dm-context')
  const post = await send('POST /user-media', { file: picture })
  await send('POST /groups/group', { image: picture })
  await send('POST /groups/group/media', { file: picture })
  await send(`POST /dm-contexts/${chat.id}/dm/media`, { file: picture })
  expect(uploads(world).size).toBe(5)

  await send('POST /groups/group', { image: picture })
  const { url } = await send('POST /upload-profile-pic', { image: picture })
  expect(uploads(world).size).toBe(5)
  await send(`DELETE /user-media/${post.id}`)
  await send('DELETE /groups/group')
  expect([...uploads(world).keys()]).toEqual([url.split('/').at(-1)])
})
