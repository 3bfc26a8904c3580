import type { Emit } from './network'

/** The native half of the voice service: calls and events are pairs of a name and a JSON text. */
export function createVoiceService(emit: Emit) {
  const calls: { name: string; params: Record<string, unknown> }[] = []
  const tell = (event: string, data: object, ...buffers: string[]) =>
    emit('AgoraRtcNg:onEvent', { event: `RtcEngineEventHandler_${event}`, data: JSON.stringify(data), buffers })
  const accounts: Record<number, string> = {}
  let isBlocked = false
  let isBehindGame = false

  return {
    calls,
    /** Denies the microphone permanently, as in the phone's settings. */
    blockMicrophone() {
      isBlocked = true
    },
    /** The connection breaks for good while another app is open, where no prompt gets an answer. */
    breakBehindGame() {
      isBehindGame = true
      emit('appStateDidChange', { app_state: 'background' })
      tell('onConnectionStateChanged', { state: 5, reason: 16 })
    },
    /** Android's answer to a request for permissions. */
    askAndroid: async (names: string[]) =>
      isBehindGame
        ? new Promise(() => {})
        : Object.fromEntries(
            names.map((name) => [name, isBlocked && /AUDIO/.test(name) ? 'never_ask_again' : 'granted']),
          ),
    /** Another member joins the channel and sends a message. */
    join(remoteUid: number, userAccount: string, message: object) {
      accounts[remoteUid] = userAccount
      tell('onUserJoined', { remoteUid, elapsed: 0 })
      tell('onUserInfoUpdated', { uid: remoteUid, info: { uid: remoteUid, userAccount } })
      tell('onStreamMessage', { remoteUid, streamId: 1 }, Buffer.from(JSON.stringify(message)).toString('base64'))
    },
    module: {
      callApi({ funcName, params }: { funcName: string; params: string }) {
        const name = funcName.split('_')[1] ?? funcName
        const given = JSON.parse(params)
        calls.push({ name, params: given })
        const connection = { channelId: given.channelId, localUid: 7 }
        if (name === 'joinChannelWithUserAccount')
          setTimeout(() => {
            if (isBlocked) tell('onPermissionError', { permissionType: 0 })
            tell('onJoinChannelSuccess', { connection, elapsed: 5 })
          }, 20)
        if (name === 'leaveChannel') setTimeout(() => tell('onLeaveChannel', { connection, stats: {} }), 20)
        return JSON.stringify({ result: 0, streamId: 1, userInfo: { userAccount: accounts[given.uid] ?? '' } })
      },
    },
  }
}
