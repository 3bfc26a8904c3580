import { setTimeout as reallyWait } from 'node:timers/promises'

/** Waits for what servers and stores do in their own time, also in a test that plays the timers. */
export async function until(isTrue: () => boolean | Promise<boolean>) {
  for (let tries = 0; !(await isTrue()); tries++) {
    if (tries > 200) throw new Error('Waited too long')
    await reallyWait(20)
  }
}
