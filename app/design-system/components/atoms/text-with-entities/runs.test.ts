import type { TextEntityRecord } from 'app/api/records/text-entities'
import { splitIntoRuns } from './runs'

const user = (start: number, end: number): TextEntityRecord => ({ type: 'user', range: { start, end }, data: {} })

test.each([
  ['none', [], ['ab cd ef']],
  ['out of order, from the first to the last letter', [user(6, 8), user(0, 2)], ['*ab', ' cd ', '*ef']],
  ['next to each other', [user(0, 3), user(3, 5)], ['*ab ', '*cd', ' ef']],
  ['within another', [user(0, 5), user(3, 8)], ['*ab cd', ' ef']],
  ['past the end, reversed, between letters', [user(6, 9), user(4, 2), user(0.5, 2)], ['ab cd ef']],
])('entities: %s', (_, entities, runs) => {
  expect(splitIntoRuns('ab cd ef', entities).map(({ text, entity }) => (entity ? `*${text}` : text))).toEqual(runs)
})
