import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { serveWeb } from './web'

let root: string
beforeEach(() => {
  root = mkdtempSync(join(tmpdir(), 'web-'))
  writeFileSync(join(root, 'index.html'), 'the app')
})
afterEach(() => rmSync(root, { recursive: true }))

test('any path serves the app, but a missing file returns 404', async () => {
  writeFileSync(join(root, 'code.js'), 'code')
  const web = serveWeb(root)
  const read = async (path: string) => {
    const answer = await web.request(path)
    return answer.ok ? answer.text() : answer.status
  }
  expect(await Promise.all(['/', '/oauth?code=a.b', '/code.js', '/_expo/static/js/old.js'].map(read))).toEqual([
    'the app',
    'the app',
    'code',
    404,
  ])
})

test('the page that a sign-on returns to can reach the page that opened it', async () => {
  const policy = async (path: string) => (await serveWeb(root).request(path)).headers.get('cross-origin-opener-policy')
  expect([await policy('/'), await policy('/oauth?access_token=a')]).toEqual(['same-origin-allow-popups', null])
})
