import { deletePushToken } from 'app/platform/notifications/push'
import { load, save } from 'app/platform/storage/storage'

const PENDING = 'push-token-to-delete'

/**
 * At a sign-out. A server that doesn't hear of it would go on sending private messages: the push service itself must stop
 * them. Without a connection it can't, and is told at the next start.
 */
export async function forgetDevice() {
  await save(PENDING, true)
  await deletePushToken().then(
    () => save(PENDING, false),
    () => {},
  )
}

export async function finishForgetting() {
  if (await load(PENDING).catch(() => false)) await forgetDevice()
}
