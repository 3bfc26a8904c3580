import { File, type FileHandle } from 'expo-file-system'

interface LocalFile {
  uri: string
  bytes(): Promise<Uint8Array>
  write(bytes: Uint8Array): Promise<void>
  open(): FileHandle
}

/** A file on the phone. The package's web types know no more of it than its name. */
export const LocalFile = File as unknown as new (...path: ConstructorParameters<typeof File>) => LocalFile
