import type { KnownNode } from 'app/api/records/server-driven-ui'

/** Node types by tag. Existing documents rely on the odd spelling of `TolvaMatchoverview`. */
const tags: Record<string, NonNullable<KnownNode['type']>> = {
  TolvaView: 'tolva-view',
  TolvaText: 'tolva-text',
  TolvaImage: 'tolva-image',
  TolvaStationaryTabView: 'tolva-stationary-tab-view',
  TolvaMatchoverview: 'tolva-match-overview',
  TolvaPlayerOverview: 'tolva-player-overview',
  TolvaCS2PremierRatingBanner: 'tolva-cs2-premier-rating-banner',
  TolvaTable: 'tolva-table',
  TolvaThreePartAccuracy: 'tolva-three-part-accuracy',
}

type Converted = Record<string, unknown> | undefined

const SPACE = /(?:\s|\/\/.*|\/\*[\s\S]*?\*\/|<!--[\s\S]*?-->)*/y
const VALUE = /["'\d]/y
const TAG = /<\s*([\w$.:-]*)/y
const TAG_END = /\s*(\/?)>/y
const ATTRIBUTE = /\s*([\w$:-]+)\s*=\s*/y
const QUOTED = /"([^"]*)"|'([^']*)'/y
const CLOSING = /<\/\s*([\w$.:-]*)\s*>/y
const TEXT = /[^<{]*/y
/** Matches up to the next brace, skipping those in strings and comments. */
const TO_BRACE = /(?:\/\*[\s\S]*?\*\/|"(?:\\.|[^"\\])*"|'(?:\\.|[^'\\])*'|[^{}"'])*/y

const NUMBER = /^(?:\d+\.?\d*|\.\d+)$/
const MEMBER = /([\w$]+)\s*:\s*("[^"]*"|'[^']*'|[^,{[]+|[{[][\s\S]*?[}\]])\s*(?:,|$)/g

/** Converts component markup to a node. Unknown tags are dropped with all their content. */
export function convertJSXToSDUIObject(markup: string): Converted {
  let at = 0
  const take = (pattern: RegExp) => {
    pattern.lastIndex = at
    const found = pattern.exec(markup)
    if (found) at = pattern.lastIndex
    return found
  }
  const expect = (pattern: RegExp) => {
    const found = take(pattern)
    if (!found) throw new SyntaxError(`Unexpected markup at ${at}`)
    return found
  }

  /** Returns the text between matching braces. */
  function readBraced() {
    const start = at + 1
    let depth = 0
    do {
      depth += markup[at] === '{' ? 1 : -1
      at++
      if (depth) expect(TO_BRACE)
      if (at >= markup.length && depth) throw new SyntaxError('A brace stays open')
    } while (depth)
    return markup.slice(start, at - 1).trim()
  }

  function readAttributes() {
    const attributes: Record<string, unknown> = {}
    for (let end = take(TAG_END); ; end = take(TAG_END)) {
      if (end) return { attributes, isClosed: Boolean(end[1]) }
      const [, name = ''] = expect(ATTRIBUTE)
      const value = markup[at] === '{' ? readValue(readBraced()) : textOf(expect(QUOTED))
      if (value !== undefined) attributes[name] = value
    }
  }

  function readElement(): Converted {
    const [, name = ''] = expect(TAG)
    const { attributes, isClosed } = readAttributes()
    const start = at
    const children: Converted[] = []
    let end = at
    while (!isClosed) {
      take(TEXT)
      end = at
      const closing = take(CLOSING)
      if (closing && closing[1] !== name) throw new SyntaxError(`${name} isn't closed`)
      if (closing) break
      if (markup[at] === '{') readBraced()
      else children.push(readElement())
    }
    const type = Object.hasOwn(tags, name) ? tags[name] : undefined
    return type && { type, ...attributes, ...(end > start && { children: children.filter(Boolean) }) }
  }

  take(SPACE)
  return take(VALUE) ? undefined : readElement()
}

const textOf = ([, double, single]: RegExpExecArray) => double ?? single

/** Plain numbers and flat records; nothing else can be written in braces. */
function readValue(inner: string) {
  if (NUMBER.test(inner)) return Number(inner)
  if (!inner.startsWith('{') || !inner.endsWith('}')) return undefined
  const members = [...inner.slice(1, -1).matchAll(MEMBER)]
  return Object.fromEntries(
    members.map(([, key, value = '']) => [key, readMember(value.trim())]).filter(([, value]) => value !== undefined),
  )
}

function readMember(value: string) {
  if (/^["']/.test(value)) return value.slice(1, -1)
  if (value === 'true' || value === 'false') return value === 'true'
  return NUMBER.test(value.replace(/^[+-]\s*/, '')) ? Number(value.replace(/\s/g, '')) : undefined
}
