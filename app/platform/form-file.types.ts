/** A file of the device as a part of a form. */
export interface FormFile {
  uri: string
  type: string
  name: string
}

export type AppendFile = (form: FormData, part: string, file: FormFile) => Promise<void>
