import { FB_USER_STATUS_DB } from 'app/config/build-config'
import { openLiveDatabase, SERVER_TIME } from 'app/platform/live/database'

const database = openLiveDatabase(FB_USER_STATUS_DB)
const write = (path: string, value: unknown) => void database.write(path, value).catch(() => {})

/**
 * Shows the user as online while this app is connected. Returns the function that ends this. If the user isn't signed
 * in to the live databases, they refuse everything, and it must be called again.
 */
export function showOnline(userId: string, onRefused: () => void) {
  const [online, lastOnline] = [`/online/${userId}`, `/lastOnline/${userId}`]
  let farewell: (() => Promise<void>)[] = []

  write(lastOnline, SERVER_TIME)
  const stopWatching = database.onConnected(() => {
    farewell = [database.writeOnLeave(online, null), database.writeOnLeave(lastOnline, SERVER_TIME)]
    write(online, true)
  })
  // The user's other devices delete the entry when they disconnect: write it again.
  const restore = (isOnline: unknown) => {
    if (!isOnline) write(online, true)
  }
  const stopRestoring = database.watch(online, restore, onRefused)
  return () => {
    stopWatching()
    stopRestoring()
    for (const cancel of farewell) void cancel().catch(() => {})
    write(online, null)
  }
}
