import type { Socket } from '../sockets'
import { devices, openDevices } from '../world/devices'
import { sessions } from '../world/sessions'
import type { World } from '../world/world'

export interface PushMessage {
  notification?: { title?: string; body?: string }
  data: Record<string, string>
}

/** Connects an open app for push messages; `device` is its push token. */
export const servePush: Socket = (world, socket, { query }) => {
  const device = query.get('device') ?? ''
  openDevices(world).set(device, socket)
  socket.on('close', () => {
    if (openDevices(world).get(device) === socket) openDevices(world).delete(device)
  })
}

/** The sockets of all open apps in which the user is signed in. */
export const openAppsOf = (world: World, personId: string) =>
  [...openDevices(world)].flatMap(([device, socket]) => {
    const session = devices(world).get(device) ?? ''
    return sessions(world).get(session)?.id === personId ? socket : []
  })

/** Returns the number of apps that received the message. */
export function push(world: World, personId: string, message: PushMessage) {
  const theirs = openAppsOf(world, personId)
  for (const socket of theirs) socket.send(JSON.stringify(message))
  return theirs.length
}
