import type { TextEntityRecord } from 'app/api/records/text-entities'
import { splitIntoRuns } from './runs'

const user = (start: number, end: number): TextEntityRecord => ({ type: 'user', range: { start, end }, data: {} })

test.each([
  ['no entities', [], ['ab cd ef']],
  ['unsorted entities at both ends', [user(6, 8), user(0, 2)], ['*ab', ' cd ', '*ef']],
  ['adjacent entities', [user(0, 3), user(3, 5)], ['*ab ', '*cd', ' ef']],
  ['overlapping entities', [user(0, 5), user(3, 8)], ['*ab cd', ' ef']],
  ['invalid ranges', [user(6, 9), user(4, 2), user(0.5, 2)], ['ab cd ef']],
])('a text with %s is split into runs', (_, entities, runs) => {
  expect(splitIntoRuns('ab cd ef', entities).map(({ text, entity }) => (entity ? `*${text}` : text))).toEqual(runs)
})
