import { IS_IOS } from './constants'
import type { AppendFile } from './form-file.types'

export const appendFile: AppendFile = async (form, part, { uri, ...file }) => {
  const location = IS_IOS ? uri.replace('file://', '') : uri
  form.append(part, { ...file, uri: location } as unknown as Blob)
}
