const { env } = process
afterAll(() => {
  process.env = env
})

test.each([
  [{ EXPO_PUBLIC_SERVER: 'http://192.168.0.2:4000' }, true],
  [{ EXPO_PUBLIC_SERVER: 'https://tolva.example' }, false],
  [{ EXPO_PUBLIC_API: 'https://api.tolva.example' }, false],
])('phones built with %j take a typed birthday for that of a document: %s', (servers, isTyped) => {
  process.env = { ...env, ...servers }
  jest.isolateModules(() => {
    const { useBirthdayForm } = require('./use-birthday-form')
    const { useIDScanner } = require('./id-scanner.tsx') // without its ending, the browsers' one
    expect(useIDScanner === useBirthdayForm).toBe(isTyped)
  })
})
