const EMBED = /^@\[([^\]]*)\]\(([^)]*)\)\s*$/
const services = ['youtube', 'vimeo', 'vine', 'prezi']
/** Short links, and addresses with /embed/, /v/ or the parameter v. */
const YOUTUBE_ADDRESS = /(?:youtu\.be\/|\/embed\/|\/v\/|[?&]v=)([\w-]{11})(?![\w-])/

/** The video that a line of Markdown embeds. */
export function findVideo(line: string) {
  const [, name = '', given = ''] = EMBED.exec(line) ?? []
  const service = name.trim().toLowerCase()
  const reference = given.trim()
  if (!services.includes(service)) return null
  const found = service === 'youtube' ? YOUTUBE_ADDRESS.exec(reference)?.[1] : reference.split('/').pop()
  return { service, reference, videoId: found ?? reference }
}

const readLength = (text: string | undefined, fallback: number | `${number}%`) => {
  const value = Number.parseInt(text ?? '', 10)
  if (!value) return fallback
  return text?.includes('%') ? (`${value}%` as const) : value
}

/** Editors say a picture's size in its address, as "tolvaSize=200x150" or "tolvaSize=50%25x300". */
export function sizeOfPicture(url: string) {
  const [, width, height] = /tolvaSize=([^x]*)x([\d%]*)/.exec(decode(url)) ?? []
  return { width: readLength(width, '100%'), height: readLength(height, 200) }
}

function decode(url: string) {
  try {
    return decodeURIComponent(url)
  } catch {
    return ''
  }
}
