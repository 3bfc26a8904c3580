/** Volumes from 0 to 255. The `uid` 0 is the user. */
export interface Speaker {
  uid: number
  volume: number
}

/** The service identifies members by numbers of its own (`uid`), mapped to the accounts they join with. */
export interface VoiceEvents {
  /** Another member is in the channel, and the account of the uid is known. */
  userJoined(uid: number): void
  userLeft(uid: number): void
  message(uid: number, text: string): void
  /** Five times a second, with either the own volume or the others', never both. */
  volumes(speakers: Speaker[]): void
  speakerphoneChanged(isOn: boolean): void
  tokenExpiring(): void
  /** The engine is in a channel already: call `leave` before joining another. */
  rejected(): void
  /** Reconnected after a short outage. The others may have seen the user leave. */
  returned(): void
  /** The connection is lost for good. */
  lost(): void
  /** The user was removed from the channel, or joined it elsewhere. Not called by `leave`. */
  removed(): void
  /** Only the system's settings can allow the microphone again. On iPhones, the call begins nevertheless. */
  microphoneBlocked(): void
  /** There is no working microphone, or not any more: the call goes on, but the user can only listen. */
  microphoneMissing(): void
}

export interface VoiceEngine {
  /** Asks for the permission. */
  askMicrophone(): Promise<boolean>
  /** Resolves to the own uid once in the channel; `leave` also ends a pending join. */
  join(token: string, channel: string, account: string): Promise<number>
  /** Leaves the channel, or cancels a pending join; the microphone is released. */
  leave(): void
  /** Unmuting looks for another microphone if there is none. */
  muteMicrophone(isMuted: boolean): void
  muteOthers(isMuted: boolean): void
  /** Playback volume of one member, from 0 to 100. */
  setUserVolume(uid: number, volume: number): void
  useSpeakerphone(isOn: boolean): void
  /** To all members of the channel; at most 1 kB. */
  send(text: string): void
  renewToken(token: string): void
  getAccount(uid: number): string | undefined
  destroy(): void
}

export interface Voice {
  createVoiceEngine(events: VoiceEvents): VoiceEngine
}
