import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config'
import { FIREBASE } from 'app/config/build-config'
import { NoAnswer } from 'app/utils/no-answer'
import { fetchLocalFlags } from './local-flags'
import type { RemoteFlags } from './remote-flags.types'

/** The service's error codes for a missing network, throttling and refusals. */
const UNANSWERED = ['remote-config/failure', 'remote-config/throttled']

async function fetchFromService() {
  const service = getRemoteConfig()
  service.settings = { ...service.settings, minimumFetchIntervalMillis: 0 }
  await fetchAndActivate(service).catch((error) => {
    // If the phone has never received a response, the service probably refuses it.
    const isUnanswered = UNANSWERED.includes(error.code) && service.fetchTimeMillis > 0
    throw isUnanswered ? new NoAnswer(error.message) : error
  })
  return Object.fromEntries(Object.entries(getAll(service)).map(([key, value]) => [key, value.asString()]))
}

export const { fetchRemoteFlags }: RemoteFlags = {
  fetchRemoteFlags: FIREBASE.apiKey ? fetchFromService : fetchLocalFlags,
}
