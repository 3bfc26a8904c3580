import { appendFile } from 'app/platform/form-file'
import type { FormFile } from 'app/platform/form-file.types'

type Part = string | number | boolean | FormFile | null | undefined

/** A form with the parts in the order given; absent ones are left out. */
export async function form(parts: Record<string, Part>) {
  const data = new FormData()
  for (const [name, part] of Object.entries(parts)) {
    if (part === undefined || part === null) continue
    if (typeof part === 'object') await appendFile(data, name, part)
    else data.append(name, String(part))
  }
  return data
}

/** A file of this device, named after the time it is sent. */
export const createFilePayload = (uri: string, type: string): FormFile => ({ uri, type, name: String(Date.now()) })

/** Every picture goes out as a JPEG, whatever it was; no path, no part. */
export const createImagePayload = (path?: string | null) => (path ? createFilePayload(path, 'image/jpeg') : undefined)
