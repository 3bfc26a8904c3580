import { createRouter, refuse } from './create-router'

/** Supported video sites, with a title for their clips. */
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
