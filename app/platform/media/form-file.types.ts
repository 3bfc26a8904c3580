/** A local file as a form part. */
export interface FormFile {
  uri: string
  type: string
  name: string
}

/**
 * Appends a file without its metadata: the location in photos and videos must not leave the device. Photos are
 * re-encoded; videos, and pictures that may be animated or transparent, only lose the metadata.
 */
export type AppendFile = (form: FormData, part: string, file: FormFile) => Promise<void>
