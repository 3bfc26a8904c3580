import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('root', 'full')

test('an administrator can switch between users, and back with a new session; a failed return keeps the shown user', async () => {
  const { adminStore, userStore } = app.stores
  const { api } = userStore.environment
  const ownToken = userStore.token ?? ''
  await Promise.all([adminStore.loginAsUser('user-ana'), adminStore.loginAsUser('user-cara')])
  expect(userStore.username).toBe('ana')
  await adminStore.loginAsUser('user-ben')
  expect(adminStore).toMatchObject({ loginAsUserOriginalUserId: 'user-root', loginAsUserOriginalToken: ownToken })

  await app.local.fail({ method: 'POST', path: '/admin/login-as/*', status: 503, times: 2 })
  expect((await adminStore.switchBackToOriginalUser())?.kind).not.toBe('ok')
  expect(adminStore.loggedInAsDifferentUser).toBe(true)
  expect(await api.getUser()).toMatchObject({ user: { username: 'ben' } })

  await adminStore.switchBackToOriginalUser()
  expect([userStore.username, adminStore.loggedInAsDifferentUser]).toEqual(['root', false])
  expect(await api.getUser()).toMatchObject({ user: { username: 'root' } })
  expect(await api.adminLoginAsUser('user-ana', ownToken)).toMatchObject({ kind: 'unauthorized' })
})

test('after a refused switch, the administrator can return until their own session is refused', async () => {
  const { adminStore, userStore } = app.stores
  await adminStore.loginAsUser('user-ana')
  expect(await adminStore.loginAsUser('nobody')).toMatchObject({ kind: 'not-found' })
  expect([userStore.username, adminStore.loggedInAsDifferentUser]).toEqual(['ana', true])

  await app.local.fail({ method: 'POST', path: '/admin/login-as/*', status: 401 })
  expect(await adminStore.switchBackToOriginalUser()).toMatchObject({ kind: 'unauthorized' })
  expect(adminStore.loggedInAsDifferentUser).toBe(false)
})

test.each([
  ['while logged in as another user', () => app.stores.adminStore.loginAsUser('user-ana')],
  [
    'after a switch whose response was lost',
    async () => {
      await app.local.fail({ method: 'POST', path: '/admin/login-as/*', status: 0, afterwards: true })
      await app.stores.adminStore.loginAsUser('user-ana')
    },
  ],
])('an administrator’s sign-out ends all sessions: %s', async (_, goOn) => {
  const { adminStore, userStore } = app.stores
  const tokens = [userStore.token]
  await goOn()
  tokens.push(userStore.token)
  await userStore.logout()
  expect(adminStore.loggedInAsDifferentUser).toBe(false)
  const ask = async (token: string | null) =>
    (await fetch(`${app.url}/api/users/me`, { headers: { 'tolva-token': token ?? '' } })).status
  await until(async () => (await Promise.all(tokens.map(ask))).every((status) => status === 401))
})
