import type { TestEventRecord, TestUserRecord } from 'app/api/records/account'
import type { Http } from '../http'
import { path } from '../path'
import { readSignedIn } from './sign-in'

/** For administrators only. */
export const admin = ({ get, post }: Http) => ({
  /** Sent with the administrator's own token, whoever is signed in. */
  adminLoginAsUser: (userId: string, token: string) =>
    post(path`/admin/login-as/${userId}`, undefined, readSignedIn, { token }),
  fetchTestUsers: () => get('/test-users', (users: TestUserRecord[]) => ({ users })),
  fetchTestEvents: () => get('/test-events', (events: TestEventRecord[]) => ({ events })),
  fetchTestUsersForEvent: (eventId: string) =>
    get(path`/events/${eventId}/users`, (users: TestUserRecord[]) => ({ users })),
})
