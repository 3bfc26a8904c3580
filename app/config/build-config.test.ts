const { env } = process
afterAll(() => {
  process.env = env
})

test('the server’s address may end in a slash', () => {
  process.env = { ...env, EXPO_PUBLIC_SERVER: 'https://tolva.example/' }
  const { API, LOCAL_SERVICES } = require('./build-config')
  expect({ API, LOCAL_SERVICES }).toEqual({ API: 'https://tolva.example/api', LOCAL_SERVICES: 'https://tolva.example' })
})
