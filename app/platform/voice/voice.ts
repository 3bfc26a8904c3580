import { AGORA_APP_ID } from 'app/config/build-config'
import { promiseTimeout } from 'app/utils/promise-timeout'
import { AppState, PermissionsAndroid } from 'react-native'
import {
  AudioRoute,
  ChannelProfileType,
  ClientRoleType,
  ConnectionChangedReasonType,
  ConnectionStateType,
  createAgoraRtcEngine,
  ErrorCodeType,
  PermissionType,
} from 'react-native-agora'
import { IS_ANDROID } from '../constants'
import { duringSystemPrompt } from '../lifecycle/last-use'
import type { Voice } from './voice.types'

/** Kicked from the channel. After all other reasons the app may rejoin. */
const REMOVALS = [
  ConnectionChangedReasonType.ConnectionChangedBannedByServer,
  ConnectionChangedReasonType.ConnectionChangedSameUidLogin,
]

/** Leaving takes a moment, and joins are refused until then; the longest wait in milliseconds. */
const LONGEST_LEAVE = 2000

export const { createVoiceEngine }: Voice = {
  createVoiceEngine(events) {
    const engine = createAgoraRtcEngine()
    let stream = 0
    /** Settles the pending join: with the own uid, or with an error. */
    let settle: ((outcome: number | Error) => void) | undefined
    let isBusy = false
    /** Incremented by `leave`, which cancels a pending join. */
    let visit = 0
    let leaving = Promise.resolve()
    let hasLeft = () => {}
    const present = new Set<number>()

    const getAccount = (uid: number) => engine.getUserInfoByUid(uid)?.userAccount
    /** The service reports a new member in two events, and skips the second for known accounts. */
    const meet = (uid: number) => {
      if (present.has(uid) || !getAccount(uid)) return
      present.add(uid)
      events.userJoined(uid)
    }

    let isStarted = false
    /** Takes up to a second, but users return to their game at once: the microphone and the notification come first. */
    const start = () => {
      if (isStarted) return
      const code = engine.initialize({ appId: AGORA_APP_ID, channelProfile: ChannelProfileType.ChannelProfileGame })
      if (code < 0) throw new Error(`The voice service does not start: ${code}`)
      engine.registerEventHandler({
        onError(code) {
          if (code === ErrorCodeType.ErrJoinChannelRejected) events.rejected()
        },
        onJoinChannelSuccess({ localUid = 0 }) {
          if (!settle) return void engine.leaveChannel() // the join was cancelled
          stream = engine.createDataStream({ syncWithAudio: false, ordered: false })
          engine.enableAudioVolumeIndication(200, 3, true)
          // `stream` may be undefined after a failure.
          settle(stream >= 0 ? localUid : new Error(`Opening the data stream failed: ${stream}`))
        },
        onLeaveChannel: () => hasLeft(),
        onConnectionStateChanged(_, state, reason) {
          if (state !== ConnectionStateType.ConnectionStateFailed) return
          if (settle) settle(new Error(`Joining failed: ${reason}`))
          else if (REMOVALS.includes(reason)) events.removed()
          else events.lost()
        },
        onRejoinChannelSuccess: () => events.returned(),
        onUserJoined: (_, uid) => meet(uid),
        onUserInfoUpdated: meet,
        onUserOffline(_, uid) {
          if (present.delete(uid)) events.userLeft(uid)
        },
        onStreamMessage: (_, uid, _stream, data) => events.message(uid, new TextDecoder().decode(data)),
        onAudioVolumeIndication: (_, speakers) =>
          events.volumes(speakers.map(({ uid = 0, volume = 0 }) => ({ uid, volume }))),
        onPermissionError(permission) {
          if (permission === PermissionType.RecordAudio) events.microphoneBlocked()
        },
        onTokenPrivilegeWillExpire: () => events.tokenExpiring(),
        onAudioRoutingChanged: (route) => events.speakerphoneChanged(route === AudioRoute.RouteSpeakerphone),
      })
      engine.enableAudio()
      // On iPhones, clips would otherwise stop with the call, and later ones would come from the earpiece.
      const parameter = IS_ANDROID ? 'che.audio.opensl' : 'che.audio.keep.audiosession'
      engine.setParameters(JSON.stringify({ [parameter]: true }))
      isStarted = true
    }

    return {
      async askMicrophone() {
        if (!IS_ANDROID) return true // the service asks on iOS
        // `BLUETOOTH_CONNECT` is required for Bluetooth headsets.
        const { RECORD_AUDIO, BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS
        // A call that rejoins behind a game can't wait for a prompt about headsets.
        if (AppState.currentState !== 'active' && (await PermissionsAndroid.check(RECORD_AUDIO))) return true
        const answers = await duringSystemPrompt(PermissionsAndroid.requestMultiple([RECORD_AUDIO, BLUETOOTH_CONNECT]))
        if (answers[RECORD_AUDIO] === PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN) events.microphoneBlocked()
        return answers[RECORD_AUDIO] === PermissionsAndroid.RESULTS.GRANTED
      },
      async join(token, channel, account) {
        start()
        const asked = visit
        await promiseTimeout(leaving, LONGEST_LEAVE)
        if (asked !== visit) throw new Error('Left before joining began')
        return new Promise((resolve, reject) => {
          settle = (outcome) => {
            settle = undefined
            if (typeof outcome === 'number') resolve(outcome)
            else reject(outcome)
          }
          isBusy = true
          const code = engine.joinChannelWithUserAccount(token, channel, account, {
            clientRoleType: ClientRoleType.ClientRoleBroadcaster,
            publishMicrophoneTrack: true,
            autoSubscribeAudio: true,
          })
          if (-code === ErrorCodeType.ErrJoinChannelRejected) events.rejected()
          if (code < 0) settle?.(new Error(`Joining failed: ${code}`))
        })
      },
      leave() {
        visit++
        settle?.(new Error('Left before joining was done'))
        if (!isBusy) return
        isBusy = false
        present.clear()
        leaving = new Promise((resolve) => {
          hasLeft = resolve
        })
        engine.leaveChannel()
      },
      muteMicrophone: (isMuted) => void engine.muteLocalAudioStream(isMuted),
      muteOthers: (isMuted) => void engine.muteAllRemoteAudioStreams(isMuted),
      setUserVolume: (uid, volume) => void engine.adjustUserPlaybackSignalVolume(uid, Math.round(volume)),
      useSpeakerphone: (isOn) => void engine.setEnableSpeakerphone(isOn),
      send(text) {
        const data = new TextEncoder().encode(text)
        engine.sendStreamMessage(stream, data, data.length)
      },
      renewToken: (token) => void engine.renewToken(token),
      getAccount,
      destroy: () => engine.release(),
    }
  },
}
