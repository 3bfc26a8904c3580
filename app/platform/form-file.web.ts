import type { AppendFile } from './form-file.types'

export const appendFile: AppendFile = async (form, part, { uri, type, name }) => {
  const picked = await fetch(uri)
  form.append(part, new File([await picked.blob()], name, { type }))
}
