import { Hono } from 'hono'
import { smallerCopy } from '../pictures/smaller-copy'
import { type AppEnv, found, refuse } from '../routes/create-router'
import { uploads as allUploads } from '../world/uploads'

/** A file that can't be decoded here can't be displayed elsewhere either. */
const refuseUndrawable = () => {
  throw refuse(404, 'NotFound')
}

/** Serves uploaded files. Video players request byte ranges. */
export const uploads = new Hono<AppEnv>().get('/uploads/:name', async (c) => {
  const file = found(allUploads(c.var.world).get(c.req.param('name')))
  const headers = {
    'content-type': file.type,
    'accept-ranges': 'bytes',
    'cache-control': 'max-age=86400',
    'x-content-type-options': 'nosniff',
    'content-security-policy': "default-src 'none'; sandbox", // uploads must not run scripts on our origin
  }
  const width = Number(c.req.query('width'))
  const copy = width > 0 && file.type.startsWith('image/') && (await smallerCopy(file, width).catch(refuseUndrawable))
  if (copy) return c.body(copy, 200, headers)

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
