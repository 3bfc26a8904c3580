import { Hono } from 'hono'
import { imageSize } from 'image-size'
import { toJpeg } from '../pictures/jpeg'
import { type AppEnv, found } from '../routes/create-router'
import { uploads as allUploads } from '../world/uploads'

/** A smaller copy of a photo, where the app asks for less than it has. */
async function scaleDown(file: File, wanted: number) {
  if (file.type !== 'image/jpeg' || !(wanted > 0)) return
  const bytes = Buffer.from(await file.arrayBuffer())
  const { width, height, orientation = 1 } = imageSize(bytes)
  if (wanted >= width || orientation !== 1) return // the copy would lose its orientation
  const picture = `<image width="${width}" height="${height}" href="data:image/jpeg;base64,${bytes.toString('base64')}"/>`
  return toJpeg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${picture}</svg>`, wanted)
}

/** What people uploaded. Players ask for parts of videos. */
export const uploads = new Hono<AppEnv>().get('/uploads/:name', async (c) => {
  const file = found(allUploads(c.var.world).get(c.req.param('name')))
  const headers = {
    'content-type': file.type,
    'accept-ranges': 'bytes',
    'cache-control': 'max-age=86400',
    'x-content-type-options': 'nosniff',
    'content-security-policy': "default-src 'none'; sandbox", // no upload may run a script as a page of ours
  }
  const small = await scaleDown(file, Math.round(Number(c.req.query('width')))).catch(() => undefined)
  if (small) return c.body(small, 200, headers)

  const [, first, last] = c.req.header('range')?.match(/^bytes=(\d+)-(\d*)$/) ?? []
  if (!first) return c.body(file.stream(), 200, { ...headers, 'content-length': String(file.size) })
  const start = Number(first)
  const end = Math.min(last ? Number(last) : file.size - 1, file.size - 1)
  if (start > end) return c.body(null, 416, { 'content-range': `bytes */${file.size}` })
  return c.body(file.slice(start, end + 1).stream(), 206, {
    ...headers,
    'content-length': String(end - start + 1),
    'content-range': `bytes ${start}-${end}/${file.size}`,
  })
})
