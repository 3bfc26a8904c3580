/** A member's volume, from 0 to 255. The `uid` 0 is the user's own. */
export interface Speaker {
  uid: number
  volume: number
}

/** The service knows people by numbers of its own (`uid`) beside the accounts with which they join. */
export interface VoiceEvents {
  /** Another member is in the channel, and the account behind the number is known. */
  userJoined(uid: number): void
  userLeft(uid: number): void
  message(uid: number, text: string): void
  /** Five times a second, and either of oneself or of others, never of both. */
  volumes(speakers: Speaker[]): void
  speakerphoneChanged(isOn: boolean): void
  tokenExpiring(): void
  /** The service thinks that the user is in a channel already: no way into another before `leave`. */
  rejected(): void
  /** After a short break, which the engine mends by itself. The others may have taken the user for gone. */
  returned(): void
  /** The connection to the channel broke for good. */
  lost(): void
  /** Put out of the channel for good. `leave` does not call it. */
  removed(): void
}

export interface VoiceEngine {
  /** Whether the user allows it; fails where there is none. */
  askMicrophone(): Promise<boolean>
  /** Resolves with one's own number when in the channel; `leave` also ends a join under way. */
  join(token: string, channel: string, account: string): Promise<number>
  /** Whatever the engine is in or about to enter; the microphone is free afterwards. */
  leave(): void
  muteMicrophone(isMuted: boolean): void
  muteOthers(isMuted: boolean): void
  /** How loud one other person is heard here, from 0 to 100. */
  setUserVolume(uid: number, volume: number): void
  useSpeakerphone(isOn: boolean): void
  /** To everybody in the channel; at most 1 kB. */
  send(text: string): void
  renewToken(token: string): void
  getAccount(uid: number): string | undefined
  destroy(): void
}

export interface Voice {
  createVoiceEngine(events: VoiceEvents): VoiceEngine
}
