import { LOCAL_SERVICES } from 'app/config/build-config'
import { recordError } from './crash-reports'
import type { Voice } from './voice.types'
import { createMesh, type Mesh, type Signal } from './voice-mesh/mesh'

/** What the server says: first who is there, then who comes and goes, and what the members tell each other. */
interface ServerMessage extends Signal {
  members?: string[]
  joined?: string
  left?: string
  from?: string
  text?: string
}

const REPORT_EVERY = 200
const JOINED_ELSEWHERE = 4009

/** The same number for a person on every page, as the phones' service has it. */
const uidOf = (account: string) =>
  [...account].reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) >>> 0, 7) || 1

const toVolume = (level: number) => Math.round(level * 255)

export const { createVoiceEngine }: Voice = {
  createVoiceEngine(events) {
    const accounts = new Map<number, string>()
    let microphone: MediaStream | undefined
    let mesh: Mesh | undefined
    let socket: WebSocket | undefined
    let reports: ReturnType<typeof setInterval> | undefined
    let refuse = (_reason: Error) => {}
    /** Changes with every leaving: whoever leaves while the browser still asks for the microphone must not open it. */
    let visit = 0

    const remember = (account: string) => {
      const uid = uidOf(account)
      accounts.set(uid, account)
      return uid
    }
    const say = (message: object) => {
      if (socket?.readyState === WebSocket.OPEN) socket.send(JSON.stringify(message))
    }
    const report = (current: Mesh) => {
      events.volumes([{ uid: 0, volume: toVolume(current.getOwnLevel()) }])
      events.volumes(current.getLevels().map(({ name, level }) => ({ uid: uidOf(name), volume: toVolume(level) })))
    }

    const leave = () => {
      visit++
      refuse(new Error('Left before joining was done'))
      if (socket) socket.onclose = socket.onmessage = null
      socket?.close()
      clearInterval(reports)
      mesh?.close()
      for (const track of microphone?.getTracks() ?? []) track.stop()
      accounts.clear()
      socket = mesh = microphone = undefined
    }

    return {
      async askMicrophone() {
        if (microphone) return true
        const asked = visit
        try {
          const opened = await navigator.mediaDevices.getUserMedia({ audio: true })
          if (asked === visit) microphone = opened
          else for (const track of opened.getTracks()) track.stop()
          return asked === visit
        } catch (error) {
          if ((error as Error).name === 'NotAllowedError') return false
          throw error // there is none
        }
      },

      join: (token, channel, account) =>
        new Promise((resolve, reject) => {
          refuse = reject // without effect once joined
          if (socket) {
            events.rejected()
            return reject(new Error('In a channel already'))
          }
          if (!microphone) return reject(new Error('No microphone'))
          const current = createMesh(microphone, (to, signal) => say({ to, ...signal }))
          mesh = current
          reports = setInterval(report, REPORT_EVERY, current)
          socket = new WebSocket(`${LOCAL_SERVICES.replace('http', 'ws')}/voice`)
          socket.onopen = () => say({ join: channel, user: account, token })
          socket.onclose = () => reject(new Error('Not let into the voice channel'))
          socket.onmessage = ({ data }) => {
            const { members, joined, left, from, text, ...signal }: ServerMessage = JSON.parse(data)
            if (members && socket) {
              socket.onclose = ({ code }) => (code === JOINED_ELSEWHERE ? events.removed() : events.lost())
              resolve(uidOf(account))
              for (const member of members) {
                events.userJoined(remember(member))
                current.call(member).catch(recordError)
              }
            }
            if (joined) events.userJoined(remember(joined))
            if (left) {
              current.drop(left)
              events.userLeft(uidOf(left))
            }
            if (!from) return
            if (text !== undefined) events.message(uidOf(from), text)
            else current.receive(from, signal).catch(recordError)
          }
        }),
      leave,
      muteMicrophone(isMuted) {
        for (const track of microphone?.getTracks() ?? []) track.enabled = !isMuted
      },
      muteOthers: (isMuted) => mesh?.muteOthers(isMuted),
      setUserVolume: (uid, volume) => mesh?.setVolume(accounts.get(uid) ?? '', volume / 100),
      useSpeakerphone() {}, // the browser has no earpiece
      send: (text) => say({ text }),
      renewToken() {},
      getAccount: (uid) => accounts.get(uid),
      destroy: leave,
    }
  },
}
