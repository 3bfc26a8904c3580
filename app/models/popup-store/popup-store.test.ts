import { PopupStoreModel } from './popup-store'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const REWARD = 'EVENT_REWARD_POPUP'
const TERMS = 'NEW_POLICY_UPDATE_POPUP'
const MAINTENANCE = 'UNDERGOING_MAINTENANCE_POPUP'
const GAME = 'GAME_CONNECT_POPUP'

/** The visible state: a popup, one that fades out, or none. */
const start = () => {
  const store = PopupStoreModel.create()
  const shown = () => `${store.currentPopup ?? 'nothing'}${store.shouldClosePopup ? ', fading' : ''}`
  const after = (milliseconds: number) => {
    jest.advanceTimersByTime(milliseconds)
    return shown()
  }
  return { store, shown, after }
}

test('a closed popup fades, leaves a pause, and the next one shows', () => {
  const { store, shown, after } = start()
  for (const popup of [REWARD, TERMS, REWARD, TERMS] as const) store.addPopup(popup)
  expect(shown()).toBe(REWARD)
  store.setShouldClosePopup()
  expect(after(500)).toBe(`${REWARD}, fading`)
  store.setShouldClosePopup()
  expect(after(249)).toBe(`${REWARD}, fading`)
  expect(after(1)).toBe('nothing')
  expect(after(749)).toBe('nothing')
  expect(after(1)).toBe(TERMS)
  store.setShouldClosePopup()
  expect(after(10_000)).toBe('nothing')
})

test('a popup put in front sends the shown one back to the head of the queue', () => {
  const { store, shown, after } = start()
  store.addPopup(REWARD)
  store.addPopup(TERMS)
  store.addPopup(MAINTENANCE, true)
  expect(shown()).toBe(MAINTENANCE)
  store.closePopup(MAINTENANCE)
  expect(after(1500)).toBe(REWARD)
})

test('a popup put in front of a fading one replaces it for good, and has its own full time', () => {
  const { store, shown, after } = start()
  store.addPopup(REWARD)
  store.setShouldClosePopup()
  after(700)
  store.addPopup(MAINTENANCE, true)
  expect(shown()).toBe(MAINTENANCE)
  expect(after(5000)).toBe(MAINTENANCE)
  store.setShouldClosePopup()
  expect(after(749)).toBe(`${MAINTENANCE}, fading`)
  expect(after(5000)).toBe('nothing')
})

test('a popup added again while it fades comes back, unless it is closed again', () => {
  const { store, after } = start()
  for (const endsAgain of [false, true]) {
    store.addPopup(GAME)
    store.closePopup(GAME)
    after(100)
    store.addPopup(GAME)
    if (endsAgain) store.closePopup(GAME)
    expect(after(1400)).toBe(endsAgain ? 'nothing' : GAME)
  }
})

test('a popup added during the pause isn’t replaced by a later one', () => {
  const { store, after } = start()
  store.addPopup(REWARD)
  store.setShouldClosePopup()
  after(1000)
  store.addPopup(TERMS)
  store.addPopup(GAME)
  expect(after(5000)).toBe(TERMS)
  store.setShouldClosePopup()
  expect(after(1500)).toBe(GAME)
})

test('a sign-out removes the user’s popups, and no others', () => {
  const { store, shown, after } = start()
  store.addPopup(TERMS)
  store.addPopup(REWARD)
  store.addPopup('APP_UPDATE_POPUP')
  store.clearUserData()
  expect(shown()).toBe('nothing')
  expect(after(750)).toBe('APP_UPDATE_POPUP')
  store.addPopup(MAINTENANCE, true)
  store.clearUserData()
  expect(shown()).toBe(MAINTENANCE)
})
