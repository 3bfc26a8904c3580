import type { PushMessage } from '../live/push'
import { devices, openDevices } from '../world/devices'
import type { World } from '../world/world'

/** Records the push messages that reach a user from now on. `token` is that of their session. */
export function listen(world: World, token: string) {
  const heard: PushMessage[] = []
  devices(world).set(token, token)
  openDevices(world).set(token, { send: (text: string) => heard.push(JSON.parse(text)) } as never)
  return heard
}
