const { env } = process
afterAll(() => {
  process.env = env
})

test.each([
  [
    { EXPO_PUBLIC_SERVER: 'https://tolva.example/' },
    { API: 'https://tolva.example/api', SITE_URL: 'https://tolva.example' },
  ],
  [
    { EXPO_PUBLIC_API: 'https://api.example/v1/', EXPO_PUBLIC_SITE_URL: 'https://www.example/' },
    { API: 'https://api.example/v1', SITE_URL: 'https://www.example' },
  ],
])('addresses may end in a slash: %j', (settings, expected) => {
  process.env = { ...env, ...settings }
  jest.isolateModules(() => {
    expect(require('./build-config')).toMatchObject(expected)
  })
})
