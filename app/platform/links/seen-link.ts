import { Linking } from 'react-native'
import { onForeground } from '../lifecycle/app-state'
import { load, save } from '../storage/storage'

const KEY = 'seen-launch-link'

/** Users who return from another app have already seen the page that the launch link opened. */
let isSeen = false
onForeground(() => {
  isSeen = true
})

/** Call it before an update, which restarts only the JavaScript: iPhones then deliver the launch link again. */
export const keepSeenLink = async () => save(KEY, isSeen ? await Linking.getInitialURL() : null)

export async function takeSeenLink() {
  const link = await load(KEY).catch(() => null)
  await save(KEY, null)
  return link
}
