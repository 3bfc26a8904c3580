const LINE = '\r\n'

/** Escapes characters with which a file name could end its header. */
const escapeName = (name: string) => name.replace(/["\r\n]/g, encodeURIComponent)

/**
 * Encodes a form as browsers do, but keeps line breaks as they are: browsers turn each into two characters, which would
 * shift the positions of the mentions after it.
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
