import { setTimeout as reallyWait } from 'node:timers/promises'

/** Polls until the condition holds; works with fake timers too. */
export async function until(isTrue: () => boolean | Promise<boolean>) {
  for (let tries = 0; !(await isTrue()); tries++) {
    if (tries > 200) throw new Error('Waited too long')
    await reallyWait(20)
  }
}
