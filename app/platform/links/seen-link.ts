import { Linking } from 'react-native'
import { onForeground } from '../lifecycle/app-state'
import { load, save } from '../storage/storage'

const KEY = 'seen-launch-link'

/** Whoever has come back from another app has seen where the link led that had started this one. */
let isSeen = false
onForeground(() => {
  isSeen = true
})

/** For an update, which starts only the JavaScript anew: iPhones then hand on the link once more. */
export const keepSeenLink = async () => save(KEY, isSeen ? await Linking.getInitialURL() : null)

export async function takeSeenLink() {
  const link = await load(KEY).catch(() => null)
  await save(KEY, null)
  return link
}
