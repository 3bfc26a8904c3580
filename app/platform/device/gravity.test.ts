import { DeviceMotion } from 'expo-sensors'
import type { Gravity } from './gravity.types'

jest.mock('expo-sensors', () => ({ DeviceMotion: { Gravity: 10, setUpdateInterval() {}, addListener: jest.fn() } }))
const mockConstants = { IS_ANDROID: true }
jest.mock('../constants', () => mockConstants)

const { onGravity }: Gravity = jest.requireActual('./gravity.ts') // the phones' implementation

test.each([
  ['a phone', true, { x: 0, y: -10 }, 0],
  ['a tablet that was built to lie on its side', true, { x: -10, y: 0 }, 90],
  ['the same, turned the other way', true, { x: 10, y: 0 }, -90],
  ['an iPhone, whose sensors know the screen’s edges', false, { x: 0, y: -10 }, 90],
])('gravity points down when held upright: %s', (_, isAndroid, measured, orientation) => {
  mockConstants.IS_ANDROID = isAndroid
  const listener = jest.fn()
  onGravity(listener)
  const report = jest.mocked(DeviceMotion.addListener).mock.lastCall?.[0] as (event: object) => void
  report({ accelerationIncludingGravity: measured, acceleration: { x: 0, y: 0 }, orientation })
  expect(listener.mock.lastCall[0].x).toBeCloseTo(0)
  expect(listener.mock.lastCall[0].y).toBeCloseTo(-1)
})
