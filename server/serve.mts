import { startServer } from './app'
import { welcome } from './welcome'

const port = Number(process.env.PORT || 4000)
const server = await startServer({ port, web: 'dist-web' }).catch((error) => {
  console.error(`Port ${port} cannot be used (${error.code}). Set PORT to another one.`)
  process.exit(1)
})
console.log(welcome(server.url))
for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.on(signal, () => void server.stop().then(() => process.exit()))
