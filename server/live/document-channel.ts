import { randomUUID } from 'node:crypto'
import type { Context } from 'hono'
import type { AppEnv } from '../routes/create-router'
import { stateSlice, type World } from '../world/world'
import { type Documents, documents } from './documents'

type News = [number: number, messages: object[]]

/** Each message is sent as length, line break and JSON. */
function framed(value: unknown) {
  const text = JSON.stringify(value)
  return `${Buffer.byteLength(text)}\n${text}`
}

/** A client with the documents that it listens to. */
class Channel {
  private readonly watched = new Map<number, string>()
  private readonly stop: () => void
  /** Kept until the client acknowledges them. */
  private unread: News[] = []
  private sent = 0
  /** The pending long-polling request. */
  private line?: ReadableStreamDefaultController<Uint8Array>
  /** Ends each response after one batch: phones can't read a response before its end. */
  private isOneByOne = false

  constructor(private readonly all: Documents) {
    this.stop = all.watch((path) => {
      for (const [target, name] of this.watched) if (pathOf(name) === path) this.show(target, name)
    })
  }

  get state() {
    return [this.line ? 1 : 0, this.sent, 0]
  }

  /** The client's requests are form fields, each with a JSON text. */
  hear(form: Record<string, unknown>) {
    for (const [key, value] of Object.entries(form)) {
      if (!key.endsWith('___data__')) continue
      const { addTarget, removeTarget } = JSON.parse(String(value))
      if (addTarget) {
        const { targetId, documents: wanted } = addTarget
        this.watched.set(targetId, wanted.documents[0])
        this.tell({ targetChange: { targetChangeType: 'ADD', targetIds: [targetId] } })
        this.show(targetId, wanted.documents[0])
      } else if (removeTarget) {
        this.watched.delete(removeTarget)
        this.tell({ targetChange: { targetChangeType: 'REMOVE', targetIds: [removeTarget] } })
      }
    }
  }

  /** Starts a long poll with all messages that the client has not acknowledged. */
  open(hasUpTo: number, isOneByOne: boolean) {
    this.hangUp()
    this.isOneByOne = isOneByOne
    this.unread = this.unread.filter(([number]) => number > hasUpTo)
    return new ReadableStream<Uint8Array>({
      start: (line) => {
        this.line = line
        this.carry(this.unread)
      },
      cancel: () => {
        this.line = undefined
      },
    })
  }

  close() {
    this.stop()
    this.hangUp()
  }

  /** The document, then the "current" message: only that one triggers the client's listeners. */
  private show(target: number, name: string) {
    const readTime = new Date().toISOString()
    const time = { readTime, resumeToken: 'AA==' }
    const fields = this.all.get(pathOf(name))
    const document = { name, fields: fields && valued(fields), createTime: readTime, updateTime: readTime }
    this.tell(
      fields
        ? { documentChange: { document, targetIds: [target] } }
        : { documentDelete: { document: name, readTime, removedTargetIds: [target] } },
      { targetChange: { targetChangeType: 'CURRENT', targetIds: [target], ...time } },
      { targetChange: { targetChangeType: 'NO_CHANGE', ...time } },
    )
  }

  private tell(...messages: object[]) {
    const news = messages.map((message): News => [++this.sent, [message]])
    this.unread.push(...news)
    this.carry(news)
  }

  private carry(news: News[]) {
    if (!this.line || !news.length) return
    this.line.enqueue(Buffer.from(framed(news)))
    if (this.isOneByOne) this.hangUp()
  }

  private hangUp() {
    this.line?.close()
    this.line = undefined
  }
}

/** "projects/any/databases/(default)/documents/featureFlags/x" is "featureFlags/x". */
const pathOf = (name: string) => name.replace(/^.*?\/documents\//, '')

const valued = (fields: Record<string, boolean>) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, { booleanValue: value }]))

const channels = stateSlice(() => new Map<string, Channel>())

export function closeDocumentChannels(world: World) {
  for (const channel of channels(world).values()) channel.close()
}

/** The live documents' wire protocol, for browsers and phones. */
export async function serveDocuments(c: Context<AppEnv>) {
  const { SID: id, TYPE: type, AID: hasUpTo, CI: isOneByOne } = c.req.query()
  const open = channels(c.var.world)
  if (!id) {
    const channel = new Channel(documents(c.var.world))
    const name = randomUUID()
    open.set(name, channel)
    const greeting = framed([[0, ['c', name, '', 8, 12, 30_000]]])
    channel.hear(await c.req.parseBody())
    return c.text(greeting, 200, { 'x-http-session-id': name })
  }
  const channel = open.get(id)
  if (!channel) return c.text('Unknown SID', 400) // the client then starts a new session
  if (type === 'terminate') {
    channel.close()
    open.delete(id)
    return c.text('')
  }
  if (c.req.method === 'POST') {
    const state = framed(channel.state)
    channel.hear(await c.req.parseBody())
    return c.text(state)
  }
  return c.body(channel.open(Number(hasUpTo), isOneByOne === '1'), 200, { 'content-type': 'text/plain' })
}
