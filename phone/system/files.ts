import { wait } from 'app/utils/wait'
import type { Realm, Runtime } from '../engine/runtime'

/** The clips among the phone's photos, by address. */
export type Files = Record<string, Uint8Array>

/** Native reads and writes run later, at the offset that the file has by then, and fail if it has been closed. */
const openFile = (content: Uint8Array) => {
  let isOpen = true
  const access = async (length: number) => {
    await wait(1)
    if (!isOpen) throw new Error('The file is closed')
    const start = file.offset
    file.offset = Math.min(start + length, content.length)
    return content.subarray(start, file.offset)
  }
  const file = {
    size: content.length,
    offset: 0,
    readBytes: async (length: number) => Uint8Array.from(await access(length)),
    writeBytes: async (bytes: Uint8Array) => (await access(bytes.length)).set(bytes),
    close() {
      isOpen = false
    },
  }
  return file
}

export function installFiles(fileSystem: Realm, { run }: Runtime, files: Files) {
  const extend = run(`(Base, open) => class extends Base {
    constructor(uri) {
      super()
      this.uri = uri
    }
    open() { return open(this.uri) }
  }`)
  fileSystem.FileSystemFile = extend(fileSystem.FileSystemFile, (uri: string) =>
    openFile(files[uri] ?? new Uint8Array()),
  )
}
