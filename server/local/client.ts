import type { PushMessage } from '../live/push'
import type { WorldKind } from '../world/world'
import type { Failure } from './failures'
import type { LoggedRequest } from './request-log'

/** Test controls of the server, besides the app's endpoints. */
export function localServer(url: string) {
  const ask = async (name: string, body?: object) => {
    const answer = await fetch(`${url}/__local/${name}`, {
      method: body ? 'POST' : 'GET',
      body: JSON.stringify(body),
      headers: { 'content-type': 'application/json' },
    })
    if (!answer.ok) throw new Error(`${name}: ${await answer.text()}`)
    return answer.json()
  }
  return {
    reset: (world?: WorldKind): Promise<void> => ask('reset', { world }),
    fail: (failure: Omit<Failure, 'times'> & { times?: number }): Promise<void> => ask('fail', failure),
    requests: (): Promise<LoggedRequest[]> => ask('requests'),
    /** With their codes, the newest last. */
    mails: (): Promise<{ to: string; code: string }[]> => ask('mails'),
    push: (message: PushMessage & { user: string }): Promise<{ delivered: number }> => ask('push', message),
    /** Adds that many posts, older than the others. */
    posts: (count: number): Promise<void> => ask('posts', { count }),
    /** Adds that many events. */
    events: (count: number): Promise<void> => ask('events', { count }),
    /** Gives a user the friends, chats and groups of a busy year. */
    year: (user: string): Promise<void> => ask('year', { user }),
    /** Sets scores in an event, by username. All other scores there stop rising. */
    scores: (event: string, scores: Record<string, number>): Promise<void> => ask('scores', { event, scores }),
    /** Gives the user an unclaimed reward, by its id. */
    rewards: (user: string, reward: string): Promise<void> => ask('rewards', { user, reward }),
    versions: (newest: { app?: string; terms?: string; bundle?: string }): Promise<void> => ask('versions', newest),
    matchmaking: (times: { aloneMs?: number; acceptMs?: number }): Promise<void> => ask('matchmaking', times),
    /** When off, the server behaves like one without support for keys. */
    idempotency: (isOn: boolean): Promise<void> => ask('idempotency', { isOn }),
    /** TURN servers for calls. */
    relays: (relays: { iceServers: object[] }): Promise<void> => ask('relays', relays),
    flags: (flags: Record<string, string>): Promise<void> => ask('flags', flags),
    maintenance: (fields: Record<string, boolean>): Promise<void> => ask('maintenance', fields),
  }
}

export type LocalServer = ReturnType<typeof localServer>
