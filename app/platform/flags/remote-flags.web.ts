import { fetchLocalFlags } from './local-flags'
import type { RemoteFlags } from './remote-flags.types'

export const { fetchRemoteFlags }: RemoteFlags = { fetchRemoteFlags: fetchLocalFlags }
