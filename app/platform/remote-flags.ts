import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config'
import { FIREBASE } from 'app/config/build-config'
import { fetchLocalFlags } from './local-flags'
import type { RemoteFlags } from './remote-flags.types'

async function fetchFromService() {
  const service = getRemoteConfig()
  service.settings = { ...service.settings, minimumFetchIntervalMillis: 0 }
  await fetchAndActivate(service)
  return Object.fromEntries(Object.entries(getAll(service)).map(([key, value]) => [key, value.asString()]))
}

export const { fetchRemoteFlags }: RemoteFlags = {
  fetchRemoteFlags: FIREBASE.apiKey ? fetchFromService : fetchLocalFlags,
}
