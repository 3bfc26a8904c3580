import { SCREEN_WIDTH } from 'app/platform/constants'
import { calculateNewSwipeState, type SwipeState } from './swipe-state'

const away = SCREEN_WIDTH / 2 + 1
const LEFT = 80
const RIGHT = 60

test.each<[string, SwipeState, number, number, SwipeState]>([
  ['pulled far enough opens', 'closed', -51, 0, 'openRight'],
  ['pulled too little stays closed', 'closed', -50, 0, 'closed'],
  ['flicked gently opens', 'closed', 10, 60, 'openLeft'],
  ['pulled right but flicked left follows the flick', 'closed', 70, -60, 'openRight'],
  ['pushed back closes', 'openRight', 51 - RIGHT, 0, 'closed'],
  ['pulled further stays open', 'openRight', -RIGHT, -60, 'openRight'],
  ['flicked back closes', 'openLeft', LEFT, -60, 'closed'],
  ['pulled across the screen is dismissed', 'closed', -away, 0, 'swipedAwayRight'],
  ['flicked hard while open is dismissed', 'openRight', -RIGHT, -1501, 'swipedAwayRight'],
  ['flicked hard the other way only closes', 'openRight', -RIGHT, 1501, 'closed'],
])('a row %s', (_, state, offset, velocity, expected) => {
  expect(calculateNewSwipeState(state, LEFT, RIGHT, offset, velocity, false, true)).toBe(expected)
})

test('a row never opens to a side without an item', () => {
  expect(calculateNewSwipeState('closed', 0, RIGHT, 0, 400, false, true)).toBe('closed')
  expect(calculateNewSwipeState('closed', LEFT, 0, 70, -60, false, false)).toBe('closed')
})
