import { randomUUID } from 'node:crypto'
import { stateSlice, type World } from './world'

export const uploads = stateSlice(() => new Map<string, File>())

/** Stores a file and returns its public URL. */
export function addUpload(world: World, file: File) {
  const name = randomUUID()
  uploads(world).set(name, file)
  return `${world.url}/uploads/${name}`
}

export const deleteUpload = (world: World, url: string) => uploads(world).delete(url.replace(/.*\//, ''))
