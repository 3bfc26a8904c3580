import { createHash, randomUUID } from 'node:crypto'
import { existsSync } from 'node:fs'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'

const KEPT = 'node_modules/.cache/pictures'

/** With transparency. */
export const toPng = (svg: string, width: number) => drawOnce(svg, width, 'png')

/** Browsers scroll JPEGs far more smoothly than SVG. */
export const toJpeg = (svg: string, width: number) => drawOnce(svg, width, 'jpeg')

/** Cached on disk. */
async function drawOnce(svg: string, width: number, type: 'png' | 'jpeg') {
  const file = join(KEPT, `${createHash('sha1').update(`${width} ${svg}`).digest('hex')}.${type}`)
  if (existsSync(file)) return new Uint8Array(await readFile(file))

  const picture = await sharp(Buffer.from(svg)).resize(width).toFormat(type).toBuffer()
  await mkdir(KEPT, { recursive: true })
  // Written to a temporary file first: parallel requests must not read half of it.
  const draft = `${file}.${randomUUID()}`
  await writeFile(draft, picture)
  await rename(draft, file)
  return new Uint8Array(picture)
}
