type Finish = () => Promise<unknown> | undefined

const finishers = new Set<Finish>()

/** Registers work to finish while the user is still signed in. Signing out waits briefly for a returned promise. */
export function beforeSignOut(finish: Finish): () => void {
  finishers.add(finish)
  return () => void finishers.delete(finish)
}

export const finishForSignOut = () => [...finishers].flatMap((finish) => finish() ?? [])
