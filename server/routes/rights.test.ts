/** @jest-environment node */

import { notificationsOf } from '../world/notifications'
import { routes } from '.'
import { rights } from './rights'
import { ask } from './rights/ask'
import { cast, type Right, type Role } from './rights/right'
import { setStage } from './rights/stage'

/** Each request finds the world as it was. */
async function isLetIn(role: Role, [request, , given]: Right) {
  const world = setStage()
  const { ok, text } = await ask(world, role, request, typeof given === 'object' ? given : undefined)
  const isHeard = notificationsOf(world, 'owner').some(({ data }) => data.from_user_id === 'blocked')
  if (isHeard) throw new Error(`${request} tells the owner of somebody whom they have blocked`)
  return ok && (typeof given !== 'string' || text.includes(given))
}

test.each(rights)('%s is for %j', async (...right) => {
  const letIn = await Promise.all(cast.map((role) => isLetIn(role, right)))
  expect(cast.filter((_, at) => letIn[at])).toEqual(right[1])
})

test('every route has a test of who may use it', () => {
  const answering = (request: string) => {
    const [method = '', url = ''] = request.split(' ')
    const [matches] = routes.router.match(method, url.replace(/\?.*/, ''))
    return matches.map(([[, route]]) => route).find((route) => route.method !== 'ALL')
  }
  const known = new Set(rights.map(([request]) => answering(request)))
  const silent = routes.routes.filter((route) => route.method !== 'ALL' && !known.has(route))
  expect(silent.map(({ method, path }) => `${method} ${path}`)).toEqual([])
})
