import { randomUUID } from 'node:crypto'
import type { WebSocket } from 'ws'
import type { Socket } from '../sockets'
import { isMember, REMOVED, voiceRooms } from '../world/conversations'
import { tellLobbyOfVoice } from '../world/lobbies'
import { sessionEnds, sessions } from '../world/sessions'
import { stateSlice, type World } from '../world/world'

const REFUSED = 4003

/** TURN servers for calls between different networks. */
export const relays = stateSlice((): { iceServers?: object[] } => ({}))

/** By voice token. */
const passes = stateSlice(() => new Map<string, { channel: string; session: string }>())

/** A token for the voice channel, as long as the session lasts. */
export function voicePass(world: World, channel: string, session: string) {
  const token = randomUUID()
  passes(world).set(token, { channel, session })
  return token
}

export const getVoiceMembers = (world: World, channel: string) => [...(voiceRooms(world).get(channel)?.keys() ?? [])]

/** WebRTC signalling: reports joins and leaves of a channel, and forwards messages between its members. */
export const serveVoice: Socket = (world, socket) => {
  let room: Map<string, WebSocket> | undefined
  let user = ''
  // Lobby members outside the call see who is in it.
  let tellOutside = () => {}

  const tell = (message: object, to?: string) => {
    for (const [name, member] of room ?? [])
      if (name !== user && (!to || to === name)) member.send(JSON.stringify(message))
  }

  const join = (channel: string, name: string, token: string) => {
    const pass = passes(world).get(token)
    if (pass?.channel !== channel || sessions(world).get(pass.session)?.id !== name) return socket.close(REFUSED)
    // The token may outlive the membership.
    if (!isMember(world, channel, name)) return socket.close(REMOVED)
    user = name
    room = voiceRooms(world).get(channel) ?? new Map()
    voiceRooms(world).set(channel, room)
    const elsewhere = room.get(user)
    if (elsewhere) {
      elsewhere.close(REMOVED)
      tell({ left: user })
    }
    room.set(user, socket)
    const members = [...room.keys()].filter((member) => member !== user)
    socket.send(JSON.stringify({ members, ...relays(world) }))
    tell({ joined: user, ...relays(world) })
    tellOutside = () => tellLobbyOfVoice(world, channel)
    tellOutside()
    const end = () => socket.close(REMOVED)
    sessionEnds(world).once(pass.session, end)
    socket.on('close', () => sessionEnds(world).off(pass.session, end))
  }

  socket.on('close', () => {
    if (room?.get(user) !== socket) return
    room.delete(user)
    tell({ left: user })
    tellOutside()
  })

  return (text) => {
    const { join: channel, user: name, token, to, sdp, ice, text: said } = JSON.parse(text)
    // Forwards these fields only: members must not be able to forge the server's own messages about joins and leaves.
    if (room) tell({ sdp, ice, text: said, from: user }, to)
    else join(channel, name, token)
  }
}
