import { recordError } from '../telemetry/crash-reports'
import type { Voice } from './voice.types'
import { type Line, openLine } from './voice-mesh/line'
import { createMesh, type Mesh } from './voice-mesh/mesh'

const REPORT_EVERY = 200

/** Derived from the account, so that it is the same on every page. */
const uidOf = (account: string) =>
  [...account].reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) >>> 0, 7) || 1

/** Whether it is blocked permanently: the browser doesn't ask again. */
const isMicrophoneBlocked = () =>
  navigator.permissions.query({ name: 'microphone' as PermissionName }).then(
    ({ state }) => state === 'denied',
    () => false,
  )

let quiet: AudioContext | undefined

/** Replaces the microphone for users who only listen. All calls share one context, since nothing closes it. */
const silence = () => {
  quiet ??= new AudioContext()
  return quiet.createMediaStreamDestination().stream
}

const toVolume = (level: number) => Math.round(level * 255)

export const { createVoiceEngine }: Voice = {
  createVoiceEngine(events) {
    /** The other members' accounts by uid. */
    const accounts = new Map<number, string>()
    let microphone: MediaStream | undefined
    let isMuted = false
    /** The user can only listen: unmuting looks for another microphone. */
    let isMicrophoneMissing = false
    let mesh: Mesh | undefined
    let line: Line | undefined
    let reports: ReturnType<typeof setInterval> | undefined
    let refuse = (_reason: Error) => {}
    /** Incremented by `leave`, so that a microphone granted later stays closed. */
    let visit = 0

    const greet = (account: string) => {
      accounts.set(uidOf(account), account)
      events.userJoined(uidOf(account))
    }
    const part = (account: string) => {
      mesh?.drop(account)
      accounts.delete(uidOf(account))
      events.userLeft(uidOf(account))
    }
    const report = (current: Mesh) => {
      events.volumes([{ uid: 0, volume: toVolume(current.getOwnLevel()) }])
      events.volumes(current.getLevels().map(({ name, level }) => ({ uid: uidOf(name), volume: toVolume(level) })))
    }

    const missMicrophone = () => {
      isMicrophoneMissing = true
      events.microphoneMissing()
    }
    const applyMute = () => {
      for (const track of microphone?.getTracks() ?? []) track.enabled = !isMuted
    }
    /** Also replaces the microphone of a running call. Returns false if the user has left meanwhile. */
    const openMicrophone = async () => {
      const asked = visit
      const opened = await navigator.mediaDevices.getUserMedia({ audio: true })
      if (asked !== visit) {
        for (const track of opened.getTracks()) track.stop()
        return false
      }
      // Called when a headset is unplugged or its battery is empty, but not by `stop`.
      for (const track of opened.getTracks()) track.onended = missMicrophone
      microphone = opened
      applyMute()
      mesh?.replaceMicrophone(opened)
      return true
    }

    const leave = () => {
      visit++
      refuse(new Error('Left before joining was done'))
      line?.close()
      clearInterval(reports)
      mesh?.close()
      for (const track of microphone?.getTracks() ?? []) track.stop()
      accounts.clear()
      line = mesh = microphone = undefined
      isMicrophoneMissing = false
    }

    return {
      async askMicrophone() {
        if (microphone) return true
        const asked = visit
        try {
          return await openMicrophone()
        } catch (error) {
          if ((error as Error).name === 'NotAllowedError') {
            if (await isMicrophoneBlocked()) events.microphoneBlocked()
            return false
          }
          if (asked !== visit) return false
          microphone = silence()
          missMicrophone()
          return true
        }
      },

      join: (token, channel, account) =>
        new Promise((resolve, reject) => {
          refuse = reject // no effect once joined
          if (line) {
            events.rejected()
            return reject(new Error('In a channel already'))
          }
          if (!microphone) return reject(new Error('No microphone'))
          const current = createMesh(microphone, (to, signal) => line?.say({ to, ...signal }))
          mesh = current
          reports = setInterval(report, REPORT_EVERY, current)
          line = openLine(
            { join: channel, user: account, token },
            {
              message({ members, iceServers, joined, left, from, text, ...signal }) {
                if (iceServers) current.setRelays(iceServers)
                if (members) resolve(uidOf(account))
                for (const member of members ?? []) {
                  greet(member)
                  current.call(member).catch(recordError)
                }
                if (joined) greet(joined)
                if (left) part(left)
                if (!from) return
                if (text !== undefined) events.message(uidOf(from), text)
                else current.receive(from, signal).catch(recordError)
              },
              refused: () => reject(new Error('Not let into the voice channel')),
              broken() {
                for (const member of [...accounts.values()]) part(member)
              },
              lost: events.lost,
              removed: events.removed,
            },
          )
        }),
      leave,
      muteMicrophone(muted) {
        isMuted = muted
        applyMute()
        if (muted || !isMicrophoneMissing) return
        isMicrophoneMissing = false
        const asked = visit
        openMicrophone().catch(() => {
          if (asked === visit) missMicrophone()
        })
      },
      muteOthers: (isMuted) => mesh?.muteOthers(isMuted),
      setUserVolume: (uid, volume) => mesh?.setVolume(accounts.get(uid) ?? '', volume / 100),
      useSpeakerphone() {}, // browsers have no earpiece
      send: (text) => line?.say({ text }),
      renewToken() {},
      getAccount: (uid) => accounts.get(uid),
      destroy: leave,
    }
  },
}
