/** A local file as a form part. */
export interface FormFile {
  uri: string
  type: string
  name: string
}

/**
 * Photos and videos know where they were taken. That must not leave the device: photos are drawn anew, pictures that
 * may move or be transparent and videos lose their notes only.
 */
export type AppendFile = (form: FormData, part: string, file: FormFile) => Promise<void>
