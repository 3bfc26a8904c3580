import { LOCAL_SERVICES } from 'app/config/build-config'

/** The local server's replacement for the flags service. */
export async function fetchLocalFlags(): Promise<Record<string, string>> {
  const answer = await fetch(`${LOCAL_SERVICES}/flags`)
  if (!answer.ok) throw new Error(`The flags service answered ${answer.status}`)
  return answer.json()
}
