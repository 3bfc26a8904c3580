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

/** With transparency, for what the app tints. */
export const toPng = async (svg: string, width: number) => new Uint8Array((await render(svg, width)).asPng())

/** Renders drawings as JPEG: browsers scroll them far more smoothly than SVG. Cached on disk. */
export async function toJpeg(svg: string, width: number): Promise<Uint8Array<ArrayBuffer>> {
  const file = join(KEPT, `${createHash('sha1').update(`${width} ${svg}`).digest('hex')}.jpg`)
  if (existsSync(file)) return new Uint8Array(await readFile(file))

  const image = await render(svg, width)
  const { data } = encode({ data: image.pixels, width: image.width, height: image.height }, 82)
  await mkdir(KEPT, { recursive: true })
  // Written to a temporary file first: parallel requests must not read half of it.
  const draft = `${file}.${randomUUID()}`
  await writeFile(draft, data)
  await rename(draft, file)
  return new Uint8Array(data)
}
