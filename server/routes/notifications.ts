import { createRouter } from './create-router'

export const notifications = createRouter().get('/user-notifications/unread/count', (c) =>
  c.json({ count: 0, categories: {} }),
)
