import { once } from 'node:events'
import { createServer } from 'node:net'

export const readPort = (fallback: number) => Number(process.env.PORT || fallback)

/** Ends the program with a word about the port, which is what usually goes wrong when a server starts. */
export const endFor = (port: number) => (error: NodeJS.ErrnoException) => {
  console.error(`Port ${port} cannot be used (${error.code}). Set PORT to another one.`)
  process.exit(1)
}

export async function ensureFree(port: number) {
  const probe = createServer().listen(port)
  await once(probe, 'listening').catch(endFor(port))
  probe.close()
}
