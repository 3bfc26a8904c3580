/** @jest-environment node */
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

test('marks of direction are taken out of texts, whose links stay where they stand', async () => {
  const comment = '\u202emoc.avlot\u202c or live.example'
  const link = { type: 'link', range: { start: 15, end: 27 }, data: { url: 'live.example' } }
  const { text } = await ask(setStage(), 'friend', 'POST /comments/user-media/post', { comment, text_entities: [link] })
  expect(JSON.parse(text)).toMatchObject({
    comment: 'moc.avlot or live.example',
    text_entities: [{ ...link, range: { start: 13, end: 25 } }],
  })
})
