const { env } = process
afterEach(() => {
  process.env = env
})

const readConfig = (settings: Record<string, string>) => {
  process.env = { ...env, ...settings }
  let config: object | undefined
  jest.isolateModules(() => {
    config = require('../../app.config').default
  })
  return config
}

test('updates need a configured URL and a signing certificate', () => {
  const UPDATES_URL = 'https://updates.example'
  expect(readConfig({})).toMatchObject({ runtimeVersion: '1.0.0', updates: { enabled: false } })
  expect(() => readConfig({ UPDATES_URL })).toThrow('UPDATES_CERTIFICATE')
  expect(readConfig({ UPDATES_URL, UPDATES_CERTIFICATE: 'c.pem', UPDATES_RUNTIME_VERSION: '7' })).toMatchObject({
    runtimeVersion: '7',
    updates: { url: UPDATES_URL, codeSigningCertificate: 'c.pem' },
  })
})
