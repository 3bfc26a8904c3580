type Finish = () => Promise<unknown> | undefined

const finishers = new Set<Finish>()

/** For what is still to be sent in the user's name. The sign-out waits a moment for a returned promise. */
export function beforeSignOut(finish: Finish): () => void {
  finishers.add(finish)
  return () => void finishers.delete(finish)
}

export const finishForSignOut = () => [...finishers].flatMap((finish) => finish() ?? [])
