import { isRecord } from 'app/utils/is-record'

/** What the members' apps say to each other beside the sound. */
export type StreamMessage =
  | {
      action: 'audio_state'
      user_id: string
      muted: boolean
      deafened: boolean
      leaderMuted: boolean
      leaderDeafened: boolean
    }
  /** Only the leader's are obeyed, by the member they name. */
  | { action: 'mute_user' | 'deafen_user'; user_id: string; value: boolean }
  | { action: 'kick_user'; user_id: string }

/** Any app in the channel may have sent the text: it may hold anything. */
export function readStreamMessage(text: string): StreamMessage | undefined {
  try {
    const message: unknown = JSON.parse(text)
    if (isRecord(message) && typeof message.user_id === 'string') return message as unknown as StreamMessage
  } catch {}
}
