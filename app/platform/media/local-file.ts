import { Directory, File, type FileHandle } from 'expo-file-system'

interface LocalFile {
  uri: string
  bytes(): Promise<Uint8Array>
  write(bytes: Uint8Array): Promise<void>
  open(): FileHandle
}

interface LocalFolder {
  exists: boolean
  delete(): void
}

/** A file on the phone. The package's web types lack these members. */
export const LocalFile = File as unknown as new (...path: ConstructorParameters<typeof File>) => LocalFile
/** The same for folders. */
export const LocalFolder = Directory as unknown as new (...path: ConstructorParameters<typeof Directory>) => LocalFolder
