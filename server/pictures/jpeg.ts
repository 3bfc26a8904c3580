import { createHash, randomUUID } from 'node:crypto'
import { existsSync } from 'node:fs'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { initWasm, Resvg } from '@resvg/resvg-wasm'
import { encode } from 'jpeg-js'

const KEPT = 'node_modules/.cache/pictures'
let ready: Promise<void> | undefined

const start = async () => {
  const { resolve } = createRequire(join(process.cwd(), 'package.json'))
  await initWasm(await readFile(resolve('@resvg/resvg-wasm/index_bg.wasm')))
}

const render = async (svg: string, width: number) => {
  ready ??= start()
  await ready
  return new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render()
}

/** With transparency. */
export const toPng = (svg: string, width: number) =>
  drawOnce(svg, width, 'png', (image) => new Uint8Array(image.asPng()))

/** Browsers scroll JPEGs far more smoothly than SVG. */
export const toJpeg = (svg: string, width: number) =>
  drawOnce(
    svg,
    width,
    'jpg',
    ({ pixels, width, height }) => new Uint8Array(encode({ data: pixels, width, height }, 82).data),
  )

type Picture = Uint8Array<ArrayBuffer>
type Pixels = Awaited<ReturnType<typeof render>>

/** Cached on disk. */
async function drawOnce(svg: string, width: number, type: string, pack: (image: Pixels) => Picture) {
  const file = join(KEPT, `${createHash('sha1').update(`${width} ${svg}`).digest('hex')}.${type}`)
  if (existsSync(file)) return new Uint8Array(await readFile(file))

  const picture = pack(await render(svg, width))
  await mkdir(KEPT, { recursive: true })
  // Written to a temporary file first: parallel requests must not read half of it.
  const draft = `${file}.${randomUUID()}`
  await writeFile(draft, picture)
  await rename(draft, file)
  return picture
}
