import type { TestEventRecord, TestUserRecord } from 'app/api/records/account'
import type { Http } from '../http'
import { path } from '../path'
import { readSignedIn } from './sign-in'

/** For administrators only. */
export const admin = ({ get, post }: Http) => ({
  adminLoginAsUser: (userId: string) => post(path`/admin/login-as/${userId}`, undefined, readSignedIn),
  fetchTestUsers: () => get('/test-users', (users: TestUserRecord[]) => ({ users })),
  fetchTestEvents: () => get('/test-events', (events: TestEventRecord[]) => ({ events })),
  fetchTestUsersForEvent: (eventId: string) =>
    get(path`/events/${eventId}/users`, (users: TestUserRecord[]) => ({ users })),
})
