import { deletePushToken } from 'app/platform/notifications/push'
import { load, save } from 'app/platform/storage/storage'

const PENDING = 'push-token-to-delete'

/**
 * Deletes the push token at a sign-out: a server that missed the sign-out would go on sending private messages. Without
 * a connection, the token is deleted at the next start.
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
