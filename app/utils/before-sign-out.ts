type Finish = () => Promise<unknown> | undefined

const finishers = new Set<Finish>()

/** Registers work to finish while the user is still signed in. Signing out waits briefly for a returned promise. */
export function beforeSignOut(finish: Finish): () => void {
  finishers.add(finish)
  return () => void finishers.delete(finish)
}

/** Signing out waits briefly until the returned function is called. */
export function delaySignOut() {
  let end = () => {}
  const work = new Promise<void>((resolve) => {
    end = resolve
  })
  const stop = beforeSignOut(() => work)
  return () => {
    stop()
    end()
  }
}

export const finishForSignOut = () => [...finishers].flatMap((finish) => finish() ?? [])
