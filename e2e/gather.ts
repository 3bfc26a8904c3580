import type { SignedIn } from 'app/api/records/account'
import { CODE } from 'server/world/people'

/** Puts people into one lobby, which the first of them leads. */
export async function gather(url: string, leader: string, ...others: string[]) {
  const post = async (username: string, path: string) => {
    const signIn = await fetch(`${url}/api/login`, {
      method: 'POST',
      body: JSON.stringify({ username, password: CODE }),
    })
    const { token }: SignedIn = await signIn.json()
    const answer = await fetch(`${url}/api${path}`, { method: 'POST', headers: { 'tolva-token': token } })
    return answer.json()
  }
  const { id } = await post(leader, '/lobby')
  for (const other of others) await post(other, `/lobby/${id}/join`)
}
