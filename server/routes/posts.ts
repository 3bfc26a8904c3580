import { createRouter, refuse } from './create-router'

/** The sites whose clips a post can show, and what such a clip is called. */
const sites = [
  { type: 'youtube', address: /^https?:\/\/(www\.youtube\.com\/watch\?v=|youtu\.be\/)[\w-]+/ },
  { type: 'twitch-clip', address: /^https?:\/\/(clips\.twitch\.tv|www\.twitch\.tv\/\w+\/clip)\/[\w-]+/ },
]

export const posts = createRouter().post('/user-media/url/validate', async (c) => {
  const { url } = await c.req.json()
  const site = sites.find(({ address }) => address.test(url))
  if (!site) throw refuse(400, 'BadRequest')
  return c.json({ type: site.type, videoUrl: url, imageUrl: null })
})
