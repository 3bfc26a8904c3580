import type { SignedIn } from 'app/api/records/account'
import { CODE } from 'server/world/people'

/** For what a person does without the app: `await (await askAs(url, 'ben'))('POST', '/lobby')`. */
export async function askAs(url: string, username: string) {
  const ask = async (method: string, path: string, body?: object, token = '') => {
    const answer = await fetch(`${url}/api${path}`, {
      method,
      body: JSON.stringify(body),
      headers: { 'tolva-token': token },
    })
    return answer.json()
  }
  const { token }: SignedIn = await ask('POST', '/login', { username, password: CODE })
  return (method: string, path: string, body?: object) => ask(method, path, body, token)
}

/** Puts people into one lobby, which the first of them leads. */
export async function gather(url: string, leader: string, ...others: string[]) {
  const { id } = await (await askAs(url, leader))('POST', '/lobby')
  for (const other of others) await (await askAs(url, other))('POST', `/lobby/${id}/join`)
  return id
}
