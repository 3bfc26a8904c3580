/** A local file as a form part. */
export interface FormFile {
  uri: string
  type: string
  name: string
}

export type AppendFile = (form: FormData, part: string, file: FormFile) => Promise<void>
