/** @jest-environment node */
import { receiveFeedback } from './feedback'
import { World } from './world'

test('feedback that is sent again for want of an answer arrives once', () => {
  const lines: string[] = []
  const world = new World('http://localhost', 'bare', (line) => lines.push(line))
  for (const text of ['More maps', 'More maps', 'Fewer maps', 'More maps'])
    receiveFeedback(world, { id: 'user-ana', username: 'ana' }, text)
  expect(lines).toEqual(['More maps', 'Fewer maps', 'More maps'].map((text) => `Feedback of ana: ${text}`))
})
