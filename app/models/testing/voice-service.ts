import type { Voice, VoiceEngine, VoiceEvents } from 'app/platform/voice/voice.types'

interface Member {
  uid: number
  account: string
  channel: string
  events: VoiceEvents
}

/** Recorded calls of one engine, for assertions. */
interface EngineState {
  isMuted: boolean
  isDeaf: boolean
  volumes: Record<string, number>
  events: VoiceEvents
}

const members = new Set<Member>()
/** Uids are stable per account. */
const known: string[] = []
/** By account, from the last join. */
export const engines: Record<string, EngineState> = {}
/** Errors for the next joins. */
export const nextJoins: ('busy' | 'silence')[] = []
export const whoIsIn = (channel: string) =>
  [...members].filter((member) => member.channel === channel).map(({ account }) => account)

export function resetVoiceService() {
  members.clear()
  nextJoins.length = 0
}

/** An in-memory voice service: engines in the same channel hear each other. */
export const { createVoiceEngine }: Voice = {
  createVoiceEngine(events): VoiceEngine {
    const state: EngineState = { isMuted: false, isDeaf: false, volumes: {}, events }
    let me: Member | undefined
    const others = () => [...members].filter((one) => one !== me && one.channel === me?.channel)
    const leave = () => {
      if (!me || !members.delete(me)) return
      for (const other of others()) other.events.userLeft(me.uid)
      me = undefined
    }
    return {
      askMicrophone: async () => true,
      async join(_token, channel, account) {
        const fate = me ? 'busy' : nextJoins.shift()
        if (fate === 'silence') return new Promise(() => {})
        if (fate === 'busy') {
          events.rejected()
          throw new Error('busy')
        }
        engines[account] = state
        if (!known.includes(account)) known.push(account)
        me = { uid: known.indexOf(account) + 1, account, channel, events }
        members.add(me)
        const { uid } = me
        // Asynchronous, as in the real service.
        setTimeout(() => {
          for (const other of others()) {
            other.events.userJoined(uid)
            events.userJoined(other.uid)
          }
        })
        return uid
      },
      leave,
      destroy: leave,
      muteMicrophone(isMuted) {
        state.isMuted = isMuted
      },
      muteOthers(isMuted) {
        state.isDeaf = isMuted
      },
      setUserVolume(uid, volume) {
        const account = [...members].find((member) => member.uid === uid)?.account
        if (account) state.volumes[account] = volume
      },
      useSpeakerphone: events.speakerphoneChanged,
      send(text) {
        for (const other of others()) if (me) other.events.message(me.uid, text)
      },
      renewToken() {},
      getAccount: (uid) => [...members].find((member) => member.uid === uid)?.account,
    }
  },
}
