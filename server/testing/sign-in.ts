import { CODE } from '../world/people'

/** A function that sends requests to that server as that person. */
export async function signIn(url: string, username: string) {
  let token = ''
  const ask = async (way: string, body?: object) => {
    const [method, path] = way.split(' ')
    const isForm = body instanceof FormData
    const answer = await fetch(`${url}/api${path}`, {
      method,
      headers: { 'tolva-token': token, ...(!isForm && { 'content-type': 'application/json' }) },
      body: isForm ? body : JSON.stringify(body),
    })
    return { status: answer.status, ...(await answer.json()) }
  }
  token = (await ask('POST /login', { username, password: CODE })).token
  return ask
}
