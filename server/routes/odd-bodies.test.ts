/** @jest-environment node */
import type { World } from '../world/world'
import { rights } from './rights'
import { ask } from './rights/ask'
import type { Right } from './rights/right'
import { setStage } from './rights/stage'

const odd = [null, 7, '%', {}, [], [null], { length: 1 }]

/** The body with each of its parts, at any depth, replaced by each odd value. */
function spoil(body: unknown): unknown[] {
  if (typeof body !== 'object' || body === null) return odd
  const parts = Object.entries(body).flatMap(([name, part]) =>
    spoil(part).map((spoiled) => (Array.isArray(body) ? [spoiled] : { ...body, [name]: spoiled })),
  )
  return [...odd, ...parts]
}

function spoilForm(fields: FormData) {
  const withField = (name: string, value: string | File) => {
    const spoiled = new FormData()
    for (const [key, known] of fields) spoiled.append(key, key === name ? value : known)
    return spoiled
  }
  return [...fields.keys()].flatMap((name) => [withField(name, '%'), withField(name, new File(['%'], 'odd'))])
}

async function sendOdd(world: World, [request, [sender = 'owner'], given]: Right) {
  const bodies = given instanceof FormData ? [...odd, ...spoilForm(given)] : spoil(given)
  for (const body of bodies) await ask(world, sender, request, body)
}

test('paths that contain "__proto__" or "constructor" cause no server error', async () => {
  const world = setStage()
  for (const [request, [sender = 'owner'], given] of rights) {
    const parts = request.split('/')
    const odd = parts.flatMap((_, at) => ['__proto__', 'constructor'].map((name) => parts.with(at, name).join('/')))
    for (const one of odd.slice(2))
      await ask(world, sender, one, typeof given === 'object' ? given : undefined).catch((error) => {
        if (!error.message.includes('UnknownEndpoint')) throw error
      })
  }
})

test.each([
  ['POST /applause/portrait/owner', { applause: 1 }, 404],
  ['POST /mute-notifications/portrait/owner', undefined, 400],
  ['GET /server-driven-ui/valorant-id/hermit/match-history?filters=null', undefined, 400],
  ['GET /server-driven-ui/valorant-id/hermit/match-history?filters={"mode":{"length":1}}', undefined, 400],
])('%s is refused', async (request, body, status) => {
  expect(await ask(setStage(), 'owner', request, body)).toMatchObject({ status })
})

const changes = rights.filter(([request]) => !request.startsWith('GET'))

// `callApi` throws at a 500.
test.each(changes)('%s by %j copes with any body', (...change) => sendOdd(setStage(), change))

test('data left by malformed bodies breaks no page', async () => {
  const world = setStage()
  for (const change of changes) if (change[2]) await sendOdd(world, change)
  for (const [request] of rights) if (request.startsWith('GET')) await ask(world, 'owner', request)
})
