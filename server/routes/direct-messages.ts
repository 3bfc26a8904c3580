import type { DMContextRecord } from 'app/api/records/direct-messages'
import { conversationsOf } from '../world/conversations'
import { createRouter } from './create-router'

export const directMessages = createRouter()
  .get('/dm-contexts', (c) =>
    c.json(
      conversationsOf(c.var.world, c.var.me.id).map(({ id }): DMContextRecord => ({ id, users: [], unreadCount: 0 })),
    ),
  )
  .get('/dm-contexts/:id/dms/unread/count', (c) => c.json({ count: 0, latestViewedDMId: null }))
  .get('/dm-contexts/unread/count', (c) => c.json({ unreadContextCount: 0, unreadMessageCount: 0 }))
