import { LOCAL_SERVICES } from 'app/config/build-config'
import { NoAnswer } from 'app/utils/no-answer'

/** The local server's replacement for the flags service. */
export async function fetchLocalFlags(): Promise<Record<string, string>> {
  const answer = await fetch(`${LOCAL_SERVICES}/flags`).catch((error) => {
    throw new NoAnswer(String(error))
  })
  if (!answer.ok) throw new Error(`The flags service answered ${answer.status}`)
  return answer.json()
}
