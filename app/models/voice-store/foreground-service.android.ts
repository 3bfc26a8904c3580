import { translate } from 'app/i18n/translate'
import type { RootStore } from 'app/models/root-store/root-store'
import { untilActive } from 'app/platform/lifecycle/app-state'
import { recordError } from 'app/platform/telemetry/crash-reports'
import {
  endCallNotification,
  prepareCallNotification,
  showCallNotification,
} from 'app/platform/voice/call-notification'
import { themePalette } from 'app/theme'
import type { CallService, CallServiceClass } from './foreground-service.types'

const byLeader = (text: string) => `<span style="color: ${themePalette.errorRed}">${text}</span>`

export const ForegroundService: CallServiceClass = class ForegroundService implements CallService {
  private static store?: RootStore
  static setRootStore(rootStore: RootStore) {
    ForegroundService.store = rootStore
  }

  serviceRunning = false
  /** True from start to stop, even while the service waits for the app to return to the foreground. */
  private isInCall = false
  private preparing?: Promise<void>

  async startForegroundService() {
    this.isInCall = true
    this.preparing ??= prepareCallNotification((id) => this.handleAction(id)).catch(recordError)
    await this.preparing
    // The system ends an app that asks for the microphone from the background.
    if (!this.serviceRunning) await untilActive()
    this.serviceRunning = this.isInCall
    await this.updateForegroundNotification()
  }

  stopForegroundService() {
    this.isInCall = false
    if (!this.serviceRunning) return
    this.serviceRunning = false
    endCallNotification().catch(recordError)
  }

  async updateForegroundNotification() {
    const { store } = ForegroundService
    if (!store || !this.serviceRunning) return
    const title = store.voiceStore.inVoice ? 'foregroundNotificationTitle' : 'foregroundNotificationJoining'
    await showCallNotification({
      title: translate(`lobbyDetails.${title}`),
      body: store.lobbyStore.lobbyName || undefined,
      buttons: this.getButtons(store),
    }).catch(recordError)
  }

  /** A mute by the leader is shown, but can't be undone here. */
  private getButtons({ voiceStore: { muted, deafened, leaderMuted, leaderDeafened } }: RootStore) {
    const disconnect = { id: 'disconnect', title: translate('lobbyDetails.disconnect') }
    if (leaderMuted && leaderDeafened)
      return [disconnect, { id: 'noAction', title: byLeader(translate('lobbyDetails.mutedAndDeafened')) }]
    const microphone = muted ? 'unmute' : 'mute'
    const headset = deafened ? 'undeafen' : 'deafen'
    return [
      disconnect,
      leaderMuted
        ? { id: 'noAction', title: byLeader(translate('lobbyDetails.muted')) }
        : { id: microphone, title: translate(`lobbyDetails.${microphone}`) },
      leaderDeafened
        ? { id: 'noAction', title: byLeader(translate('lobbyDetails.deafened')) }
        : { id: headset, title: translate(`lobbyDetails.${headset}`) },
    ]
  }

  /** Changes only the store, which then updates the notification. */
  private handleAction(id?: string) {
    const voiceStore = ForegroundService.store?.voiceStore
    if (id === 'disconnect') voiceStore?.leaveVoice()
    if (id === 'mute' || id === 'unmute') voiceStore?.muteVoice(id === 'mute')
    if (id === 'deafen' || id === 'undeafen') voiceStore?.deafenVoice(id === 'deafen')
  }
}
