/** @jest-environment node */
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

test('direction marks are removed from texts, and links keep their place', async () => {
  const comment = '\u202emoc.avlot\u202c or live.example'
  const link = { type: 'link', range: { start: 15, end: 27 }, data: { url: 'live.example' } }
  const { text } = await ask(setStage(), 'friend', 'POST /comments/user-media/post', { comment, text_entities: [link] })
  expect(JSON.parse(text)).toMatchObject({
    comment: 'moc.avlot or live.example',
    text_entities: [{ ...link, range: { start: 13, end: 25 } }],
  })
})

test('a mention must link to the user it names, and survives their change of name', async () => {
  const world = setStage()
  const write = async (request: string, name: string, user_id: string) => {
    const text_entities = [{ type: 'user', range: { start: 0, end: name.length }, data: { user_id } }]
    return JSON.parse((await ask(world, 'friend', request, { comment: `${name} knows`, text_entities })).text)
  }
  const post = 'POST /comments/user-media/post'
  expect((await write(post, '@moderator', 'stranger')).text_entities).toEqual([])
  const { id, text_entities } = await write(post, '@moderator', 'moderator')
  await ask(world, 'moderator', 'PATCH /users/me', { username: 'Wise-Owl' })
  expect((await write(`PATCH /comments/${id}`, '@moderator', 'moderator')).text_entities).toEqual(text_entities)
  expect((await write(`PATCH /comments/${id}`, '@moderator', 'stranger')).text_entities).toEqual([])
  expect((await write(post, 'Wise-Owl', 'moderator')).text_entities).toHaveLength(1)
})
