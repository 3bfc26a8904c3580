import { type DeviceOrientation, DeviceStoreModel } from 'app/models/device-store/device-store'
import { orientationFromGravity } from './orientation-from-gravity'
import { settleOrientation } from './settle-orientation'

const cases: [x: number, y: number, from: DeviceOrientation, to: DeviceOrientation][] = [
  [0.7, -0.7, 'PORTRAIT', 'PORTRAIT'],
  [0.75, -0.6, 'PORTRAIT', 'LANDSCAPE'],
  [-0.75, -0.6, 'PORTRAIT', 'LANDSCAPE_REVERSE'],
  [0.7, -0.6, 'LANDSCAPE', 'LANDSCAPE'],
  [0.7, -0.7, 'LANDSCAPE', 'PORTRAIT'],
  [-0.15, 0.2, 'LANDSCAPE', 'LANDSCAPE'],
  [-0.15, 0.25, 'LANDSCAPE', 'LANDSCAPE_REVERSE'],
  [0.15, 0.2, 'LANDSCAPE_REVERSE', 'LANDSCAPE_REVERSE'],
  [0.15, 0.25, 'LANDSCAPE_REVERSE', 'LANDSCAPE'],
  [0.25, 0, 'LANDSCAPE_REVERSE', 'LANDSCAPE'],
]

test.each(cases)('gravity of %d, %d turns %s into %s', (x, y, from, to) => {
  expect(orientationFromGravity({ x, y }, from)).toBe(to)
})

test('a new orientation counts after half a second, the initial one at once', () => {
  jest.useFakeTimers()
  const store = DeviceStoreModel.create()
  let read = settleOrientation(store)
  const hold = (x: number, milliseconds: number) => {
    for (let at = 0; at < milliseconds; at += 100) {
      read({ x, y: -0.5 })
      jest.advanceTimersByTime(100)
    }
  }

  hold(0.5, 100)
  hold(0.8, 300)
  hold(0.5, 1000)
  expect(store.deviceOrientation).toBe('PORTRAIT')
  hold(0.8, 400)
  expect(store.deviceOrientation).toBe('PORTRAIT')
  hold(0.8, 100)
  expect(store.deviceOrientation).toBe('LANDSCAPE')

  read = settleOrientation(store)
  hold(0, 100)
  expect(store.deviceOrientation).toBe('PORTRAIT')
  jest.useRealTimers()
})
