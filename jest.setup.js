// jsdom's XMLHttpRequest refuses other origins and doesn't know Node's FormData.
require('axios').defaults.adapter = 'fetch'

// Outside services that no test talks to; everything else is real.
jest.mock('app/platform/live/sign-in', () => ({ signInLive: async () => {}, signOutLive: async () => {} }))
jest.mock('app/platform/live/database', () => ({
  openLiveDatabase: () => ({ write: async () => {}, onConnected: () => () => {}, watch: () => () => {} }),
}))
jest.mock('app/platform/push', () => ({
  askPushPermission: async () => ({ pushNotificationsEnabled: true, permissionsCheckFailed: false }),
  getPushToken: async () => 'this-device',
  onPushMessage: () => () => {},
  onPushOpened: () => () => {},
  getInitialPush: async () => null,
  setBackgroundPushHandler() {},
}))
jest.mock('app/platform/remote-flags', () => ({ fetchRemoteFlags: async () => ({}) }))
jest.mock('app/platform/live/document', () => ({ watchDocument: () => () => {} }))

// jsdom can't end listeners by Node's AbortController.
jest.mock('app/design-system/components/atoms/list/follow-pull', () => ({ followPull: () => () => {} }))

// Tests follow where things lead; drawing every page on the way would take most of their time.
jest.mock('app/lazy/lazy', () => ({ lazy: () => () => null }))
