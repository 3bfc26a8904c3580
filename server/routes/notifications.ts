import { family } from './family'

export const notifications = family().get('/user-notifications/unread/count', (c) =>
  c.json({ count: 0, categories: {} }),
)
