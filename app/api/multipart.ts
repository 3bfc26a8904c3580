const LINE = '\r\n'

/** A file may be called anything, but its name must not end the header that it stands in. */
const escapeName = (name: string) => name.replace(/["\r\n]/g, encodeURIComponent)

/**
 * A form as browsers send it, but with its texts as they are: browsers make two characters of each line break, and the
 * places of mentions behind it would be wrong.
 */
export function multipart(form: FormData) {
  const boundary = `tolva-${Math.random()}`
  const parts = [...(form as unknown as Iterable<[string, string | File]>)].flatMap(([name, part]) => {
    const isText = typeof part === 'string'
    const file = isText
      ? ''
      : `; filename="${escapeName(part.name)}"${LINE}Content-Type: ${part.type || 'application/octet-stream'}`
    return [`--${boundary}${LINE}Content-Disposition: form-data; name="${name}"${file}${LINE}${LINE}`, part, LINE]
  })
  return new Blob([...parts, `--${boundary}--${LINE}`], { type: `multipart/form-data; boundary=${boundary}` })
}
