import { appendFile } from 'app/platform/media/form-file'
import type { FormFile } from 'app/platform/media/form-file.types'

type Part = string | number | boolean | FormFile | null | undefined

/** Form data with the parts in the given order; absent ones are left out. */
export async function form(parts: Record<string, Part>) {
  const data = new FormData()
  for (const [name, part] of Object.entries(parts)) {
    if (part === undefined || part === null) continue
    if (typeof part === 'object') await appendFile(data, name, part)
    else data.append(name, String(part))
  }
  return data
}

/** A local file, named by the current time. */
export const createFilePayload = (uri: string, type: string): FormFile => ({ uri, type, name: String(Date.now()) })

/** Pictures are always sent as JPEG; without a path the part is left out. */
export const createImagePayload = (path?: string | null) => (path ? createFilePayload(path, 'image/jpeg') : undefined)
