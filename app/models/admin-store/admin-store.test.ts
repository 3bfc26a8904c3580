import { CODE } from 'server/world/people'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('root', 'full')

test('an administrator goes on as one user and another, and back with a new session; refusals and outages keep who is shown', async () => {
  const { adminStore, userStore } = app.stores
  const { api } = userStore.environment
  const ownToken = userStore.token ?? ''
  await Promise.all([adminStore.loginAsUser('user-ana'), adminStore.loginAsUser('user-cara')])
  expect(userStore.username).toBe('ana')
  await adminStore.loginAsUser('user-ben')
  expect(adminStore).toMatchObject({ loginAsUserOriginalUserId: 'user-root', loginAsUserOriginalToken: ownToken })

  await app.local.fail({ method: 'POST', path: '/admin/login-as/*', status: 503 })
  expect((await adminStore.switchBackToOriginalUser())?.kind).not.toBe('ok')
  expect(adminStore.loggedInAsDifferentUser).toBe(true)
  expect(await api.getUser()).toMatchObject({ user: { username: 'ben' } })

  await adminStore.switchBackToOriginalUser()
  expect([userStore.username, adminStore.loggedInAsDifferentUser]).toEqual(['root', false])
  expect(await api.getUser()).toMatchObject({ user: { username: 'root' } })
  expect(await api.adminLoginAsUser('user-ana', ownToken)).toMatchObject({ kind: 'unauthorized' })
})

test('who signs in next on the device has no way into the administrator’s account', async () => {
  const { adminStore, userStore } = app.stores
  await adminStore.loginAsUser('user-ana')
  await userStore.logout()
  await userStore.login('ben', CODE)
  expect(adminStore.loggedInAsDifferentUser).toBe(false)
  await adminStore.switchBackToOriginalUser()
  expect(userStore.username).toBe('ben')
})
