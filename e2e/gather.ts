import { signIn } from './signed-in-start'

/** Requests by another person, without an app: `await (await askAs(url, 'ben'))('POST', '/lobby')`. */
export async function askAs(url: string, username: string) {
  const { token } = await signIn(url, username)
  return async (method: string, path: string, body?: object) => {
    const answer = await fetch(`${url}/api${path}`, {
      method,
      body: JSON.stringify(body),
      headers: { 'tolva-token': token },
    })
    return answer.json()
  }
}

/** Puts people into one lobby, led by the first. */
export async function gather(url: string, leader: string, ...others: string[]) {
  const { id } = await (await askAs(url, leader))('POST', '/lobby')
  for (const other of others) await (await askAs(url, other))('POST', `/lobby/${id}/join`)
  return id
}
