import { startServer } from './app'
import { endFor, readPort } from './port'
import { welcome } from './welcome'

const port = readPort(4000)
/** For phones. Whoever is in the same network can then sign in, too. */
const host = process.argv.includes('--lan') ? '0.0.0.0' : undefined
const server = await startServer({ port, host, web: 'dist-web', log: console.log }).catch(endFor(port))
console.log(welcome(server.url))
for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.on(signal, () => void server.stop().then(() => process.exit()))
