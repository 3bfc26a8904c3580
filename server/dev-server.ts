import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { startServer } from './app'
import { endFor, readPort } from './port'
import { resumeSessions, signedIn } from './world/sessions'

/** `npm start` restarts this after each change to the server's code. The world is seeded again, but sessions remain. */
async function run() {
  const port = readPort(8082)
  const kept = `node_modules/.cache/sessions-${port}.json`

  const server = await startServer({ port, log: console.log }).catch(endFor(port))
  if (existsSync(kept)) resumeSessions(server.world(), JSON.parse(readFileSync(kept, 'utf8')))

  const end = () => {
    mkdirSync(dirname(kept), { recursive: true })
    writeFileSync(`${kept}.new`, JSON.stringify(signedIn(server.world())))
    renameSync(`${kept}.new`, kept) // atomic: a half-written file would break every later start
    void server.stop().then(() => process.exit())
  }
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, end)
}
void run()
