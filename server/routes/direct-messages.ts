import { family } from './family'

export const directMessages = family().get('/dm-contexts/unread/count', (c) =>
  c.json({ unreadContextCount: 0, unreadMessageCount: 0 }),
)
