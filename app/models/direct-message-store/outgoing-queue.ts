import { action, when } from 'mobx'
import { isLost, isUpload, type OutgoingMessage } from './outgoing-message'
import type { Unsent } from './unsent-messages'

/** How long a text waits for an upload ahead of it. */
const UPLOAD_PATIENCE = 5000

/**
 * Each conversation sends its messages in the order they were written, whether or not its screen is open. Only a text
 * may overtake a slow or failed upload.
 */
export function outgoingQueue({ outgoing }: Unsent) {
  const find = (id: string) => outgoing.find(({ _id }) => _id === id)
  /** Messages that must be sent before this one. */
  const before = (id: string) => {
    const message = find(id)
    if (!message || isLost(message)) return []
    return outgoing
      .slice(0, outgoing.indexOf(message))
      .filter((one) => one.place === message.place && one.state !== 'sent' && !isLost(one))
  }
  const mayPass = (id: string, other: OutgoingMessage) => {
    const message = find(id)
    return !!message && !isUpload(message) && isUpload(other) && !other.newChat
  }
  /** Moves a text ahead of the uploads, and marks them so that later texts don't wait for them either. */
  const goPast = action((id: string, uploads: OutgoingMessage[]) => {
    const message = find(id)
    if (!message || !uploads.length) return
    outgoing.replace(
      outgoing.flatMap((one) => {
        if (one === message) return []
        const isPassed = uploads.includes(one) && one.state === 'waiting'
        const passed = isPassed ? { ...one, state: 'passed' as const } : one
        return one === uploads[0] ? [message, passed] : [passed]
      }),
    )
  })

  const until = async (isOver: () => boolean, timeout?: number) => {
    await when(isOver, { timeout }).catch(() => {})
  }

  return {
    find,
    until,
    /** Delivered or cancelled. */
    hasLeft: (id: string) => !find(id),
    change: action((id: string, changes: Partial<OutgoingMessage>) => {
      const known = find(id)
      if (known) outgoing[outgoing.indexOf(known)] = { ...known, ...changes }
    }),
    async untilTurn(id: string) {
      await until(() => before(id).every((one) => mayPass(id, one)))
      await until(() => before(id).every(({ state }) => state === 'passed' || state === 'failed'), UPLOAD_PATIENCE)
      goPast(id, before(id))
    },
    /** Blocked by an earlier message that has failed and waits for the user. */
    isHeldUp: (id: string) => before(id).some((one) => one.state === 'failed' && !mayPass(id, one)),
  }
}
