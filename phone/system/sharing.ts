import { wait } from 'app/utils/wait'
import type { Realm, Runtime } from '../engine/runtime'
import type { Platform } from '../packages'
import type { Emit } from './network'

/** The link with which an iPhone's share extension opens the app. */
const SHARE_LINK = 'com.tolva://dataUrl=com.tolvaShareKey#text'

/** Text shared from other apps. `shared` is the text that opened this one. */
export function createSharing(platform: Platform, { adopt }: Runtime, emit: Emit, shared?: string) {
  let kept = shared
  let modules: Realm
  const tell = (text: string) => {
    const value = platform === 'ios' ? JSON.stringify({ text }) : { text, type: 'text' }
    modules.ExpoShareIntentModule.emit('onChange', adopt({ value }))
  }
  return {
    link: platform === 'ios' && shared ? SHARE_LINK : undefined,
    /** An iPhone keeps the text until the app says that it has it. */
    module: {
      async getShareIntent() {
        await wait(1) // native code is asynchronous
        const text = kept
        if (platform === 'android') kept = undefined
        if (text) tell(text)
      },
      clearShareIntent() {
        kept = undefined
      },
    },
    connect(expo: Realm) {
      modules = expo
    },
    /** Shares a text with the running app, which comes to the front. */
    share(text: string) {
      if (platform === 'android') tell(text)
      else {
        kept = text
        emit('url', { url: SHARE_LINK })
        modules.ExpoLinking.emit('onURLReceived', adopt({ url: SHARE_LINK }))
      }
      emit('appStateDidChange', { app_state: 'active' })
    },
  }
}
