// Mocks of third-party services.
jest.mock('app/platform/live/sign-in', () => ({ signInLive: async () => {}, signOutLive: async () => {} }))
jest.mock('app/platform/live/database', () => ({
  openLiveDatabase: () => ({ connect() {}, write: async () => {}, onConnected: () => () => {}, watch: () => () => {} }),
}))
jest.mock('app/platform/notifications/push', () => ({
  askPushPermission: async () => ({ pushNotificationsEnabled: true, permissionsCheckFailed: false }),
  askPushWithoutWaiting: () => undefined,
  getPushToken: async () => 'this-device',
  deletePushToken: jest.fn(async () => {}),
  onPushMessage: () => () => {},
  onPushOpened: () => () => {},
  getInitialPush: async () => null,
  setBackgroundPushHandler() {},
}))
jest.mock('app/platform/flags/remote-flags', () => ({ fetchRemoteFlags: async () => ({}) }))
jest.mock('app/platform/live/document', () => ({ watchDocument: () => () => {} }))

// jsdom's addEventListener rejects Node's AbortSignal.
jest.mock('app/design-system/components/atoms/list/follow-pull', () => ({ followPull: () => () => {} }))
jest.mock('app/design-system/components/atoms/list/follow-drag', () => ({ followDrag: () => () => {} }))

// Navigation tests check where things lead; rendering every page would take most of their time.
jest.mock('app/lazy/lazy', () => ({ lazy: () => () => null }))

// Busy machines are slow. Only tests that use the library load it.
jest.mock('@testing-library/dom', () => {
  const library = jest.requireActual('@testing-library/dom')
  library.configure({ asyncUtilTimeout: 15_000 })
  return library
})
