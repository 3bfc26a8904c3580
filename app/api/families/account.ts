import type { UserRecord } from 'app/api/records/account'
import type { Http } from '../http'

export const account = ({ get }: Http) => ({
  getUser: () => get('/users/me', (user: UserRecord) => ({ user }), { expects: 'record' }),
})
