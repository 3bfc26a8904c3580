import { SCREEN_WIDTH } from 'app/platform/constants'
import { calculateNewSwipeState, type SwipeState } from './swipe-state'

const away = SCREEN_WIDTH / 2 + 1
const LEFT = 80
const RIGHT = 60

test.each<[string, SwipeState, number, number, SwipeState]>([
  ['pulled far enough', 'closed', -51, 0, 'openRight'],
  ['pulled too little', 'closed', -50, 0, 'closed'],
  ['flicked', 'closed', 10, 60, 'openLeft'],
  ['pulled right but flicked left', 'closed', 70, -60, 'openRight'],
  ['pushed back', 'openRight', 51 - RIGHT, 0, 'closed'],
  ['pulled on', 'openRight', -RIGHT, -60, 'openRight'],
  ['flicked past the middle', 'openLeft', LEFT, -60, 'closed'],
  ['pulled across', 'closed', -away, 0, 'swipedAwayRight'],
  ['thrown while open', 'openRight', -RIGHT, -1501, 'swipedAwayRight'],
  ['thrown the other way', 'openRight', -RIGHT, 1501, 'closed'],
])('a row %s', (_, state, offset, velocity, expected) => {
  expect(calculateNewSwipeState(state, LEFT, RIGHT, offset, velocity, false, true)).toBe(expected)
})

test('a row never opens to a side without an item', () => {
  expect(calculateNewSwipeState('closed', 0, RIGHT, 0, 400, false, true)).toBe('closed')
  expect(calculateNewSwipeState('closed', LEFT, 0, 70, -60, false, false)).toBe('closed')
})
