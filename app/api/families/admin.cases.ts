import type { Cases } from '../testing/cases'
import type { admin } from './admin'

const signedIn = { user: { id: 'u' }, token: 't', firebaseToken: 'f' }

export const adminCases: Cases<typeof admin> = {
  adminLoginAsUser: {
    args: ['userId', 'admin-token'],
    asks: 'POST /admin/login-as/userId',
    reply: { ...signedIn, id: 1 },
    gives: signedIn,
  },
  fetchTestUsers: { asks: 'GET /test-users', gives: 'users' },
  fetchTestEvents: { asks: 'GET /test-events', gives: 'events' },
  fetchTestUsersForEvent: { args: ['eventId'], asks: 'GET /events/eventId/users', gives: 'users' },
}
