import { createMiddleware } from 'hono/factory'
import { restPath } from './local/request-log'
import { type AppEnv, sessionOf } from './routes/create-router'
import { forgetKeys, withoutPerson } from './world/forget'
import { people } from './world/people'
import { sessions } from './world/sessions'
import { onDeletion, stateSlice } from './world/world'

type Answer = [body: string, status: 200, headers: Record<string, string>]

/** Responses by user, request and key, oldest first. Undefined if refused: a retry is then processed again. */
const answers = stateSlice(() => new Map<string, Promise<Answer | undefined>>())
/** Responses to other users are kept, without the deleted user's name. */
onDeletion(answers, (all, person, world) => {
  forgetKeys(all, person)
  const { username } = people(world).get(person) ?? {}
  const forget = (answer?: Answer) => {
    if (answer) answer[0] = withoutPerson(answer[0], person, username)
  }
  for (const [name, answer] of all) answer.then(forget).catch(() => all.delete(name))
})
const MOST = 10_000
/** In characters, with the request's address. Only requests that may run twice, such as contact look-ups, exceed it. */
const LARGEST = 15_000
const LONGEST = 100

/** When off, the server behaves like one without support for keys. */
export const idempotency = stateSlice(() => ({ isOn: true }))

export const keyOf = ({ req, var: { world } }: Parameters<typeof sessionOf>[0]) => {
  const key = req.header('idempotency-key')
  return key && key.length <= LONGEST && idempotency(world).isOn ? key : undefined
}

/** Announces support for keys with each response: without it, the app never retries a change automatically. */
export const acceptKeys = createMiddleware<AppEnv>((c, next) => {
  if (idempotency(c.var.world).isOn) c.header('accept-idempotency-key', 'true')
  return next()
})

/** A change sent again with the same key, after a lost response, takes effect once and gets the first response. */
export const answerOnce = createMiddleware<AppEnv>(async (c, next) => {
  const { world } = c.var
  const person = sessions(world).get(sessionOf(c))
  const key = keyOf(c)
  if (!person || !key || ['GET', 'HEAD'].includes(c.req.method)) return next()

  const known = answers(world)
  const name = `${person.id} ${c.req.method} ${restPath(c.req.url)} ${key}`
  for (let first = known.get(name); first; first = known.get(name)) {
    const answer = await first
    if (answer) return c.body(...answer)
  }
  const answering = async () => {
    let answer: Answer | undefined
    try {
      await next()
      if (!c.res.ok) return
      const { status, headers } = c.res
      const body = await c.res.clone().text()
      if (name.length + body.length > LARGEST) return
      answer = [body, status as 200, { 'content-type': headers.get('content-type') ?? '' }]
      return answer
    } finally {
      if (!answer) known.delete(name)
    }
  }
  const [oldest = ''] = known.keys()
  if (known.size >= MOST) known.delete(oldest)
  const answer = answering()
  known.set(name, answer)
  await answer
})
