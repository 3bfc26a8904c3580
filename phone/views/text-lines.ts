import { fontOf } from './fonts'
import { roundUp, SCALE } from './pixels'
import { hasManyLines, isField, type View } from './view'
import type { Size } from './window'

/** How a part of a text looks. */
export interface Look {
  family: string
  size: number
  color?: unknown
  spacing: number
  decoration?: string
  lineHeight?: number
}

/** Text of a single style within a line. Without text, it stands for an inline view. */
export interface Run {
  text: string
  look: Look
  width: number
}

export interface Line {
  runs: Run[]
  width: number
  height: number
  /** On a truncated line: how much too wide its text is. */
  missing?: number
}

interface Piece {
  text: string
  look: Look
  /** Only for inline views. */
  size?: Size
}

export interface TextSettings {
  isAndroid: boolean
  /** The font scale in the system's settings. */
  textScale: number
  /** Measures an inline view. */
  sizeOf(view: View): Size
}

const base: Look = { family: 'System', size: 14, spacing: 0 }
const VIEW = '\ufffc'
const isPart = ({ name }: View) => /^RCT(Virtual)?Text$/.test(name)

/** Inline views, which are laid out like a character. */
export const viewsIn = (text: View): View[] =>
  text.children.flatMap((child) => (isPart(child) ? viewsIn(child) : child.name === 'RCTRawText' ? [] : [child]))

const spell = (text: string, transform: unknown) =>
  transform === 'uppercase' ? text.toUpperCase() : transform === 'lowercase' ? text.toLowerCase() : text

/** Nested texts inherit the styles that they don't set themselves. */
function piecesOf(part: View, outer: View['props'], settings: TextSettings, shrunk: number): Piece[] {
  const own = Object.entries(part.props).filter(([, value]) => value !== undefined && value !== null)
  const style = { ...outer, ...Object.fromEntries(own) }
  const follows = style.allowFontScaling !== false
  const most = Number(style.maxFontSizeMultiplier) || Infinity
  const growth = shrunk * (follows ? Math.min(settings.textScale, most) : 1)
  // On Android, `maxFontSizeMultiplier` doesn't limit the line height.
  const lineGrowth = settings.isAndroid && follows ? settings.textScale : growth
  const round = settings.isAndroid ? roundUp : (points: number) => points
  const look: Look = {
    family: String(style.fontFamily ?? base.family),
    size: round(Number(style.fontSize ?? base.size) * growth),
    color: style.color,
    spacing: Number(style.letterSpacing ?? 0),
    decoration: style.textDecorationLine as string | undefined,
    lineHeight: style.lineHeight ? round(Number(style.lineHeight) * lineGrowth) : undefined,
  }
  return part.children.flatMap((child) => {
    if (child.name === 'RCTRawText') return [{ text: spell(String(child.props.text), style.textTransform), look }]
    return isPart(child)
      ? piecesOf(child, style, settings, shrunk)
      : [{ text: VIEW, look, size: settings.sizeOf(child) }]
  })
}

const letters = new Intl.Segmenter()

/** An emoji can consist of several code points. */
const lettersOf = (text: string) =>
  /[\u200d\ud800-\udfff]/.test(text) ? Array.from(letters.segment(text), ({ segment }) => segment) : [...text]

/** A zero-width character that prevents a line break after a hyphen. */
const JOINER = '\u2060'
/** Matches the pieces after which a line may break. */
const PARTS = /\n|(?:[^ \n-]|-\u2060)*(?:-+| +)|(?:[^ \n-]|-\u2060)+/g

const widthOf = (text: string, { family, size, spacing }: Look) => {
  const font = fontOf(family)
  const widths = lettersOf(text.replaceAll(JOINER, '')).map((letter) => font.widthOf(letter.codePointAt(0) ?? 0))
  return widths.reduce((sum, width) => sum + width * size + spacing, 0)
}

const heightOf = ({ family, size, lineHeight }: Look) => {
  const { ascent, descent } = fontOf(family)
  return lineHeight ?? (ascent + descent) * size
}

/** The run with the largest font determines the line's baseline. */
export const largestIn = (runs: Run[]) =>
  runs.filter(({ text }) => text).sort((one, other) => other.look.size - one.look.size)[0]

/** Breaks a text into lines at spaces and hyphens, and within a word only if it is longer than a line. */
function breakLines(pieces: Piece[], limit: number, most: number, end: string): Line[] {
  const whole = pieces.map(({ text }) => text).join('')
  const runsOf = (from: number, to: number) => {
    let at = 0
    return pieces.flatMap(({ text, look, size }): (Run & { height: number })[] => {
      const part = text.slice(Math.max(0, from - at), Math.max(0, to - at))
      at += text.length
      if (!part) return []
      if (size) return [{ text: '', look, ...size }]
      return [{ text: part, look, width: widthOf(part, look), height: heightOf(look) }]
    })
  }
  const wide = (from: number, to: number) => runsOf(from, to).reduce((sum, { width }) => sum + width, 0)

  const starts = [0]
  let width = 0
  const place = (from: number, to: number, needed = wide(from, to)) => {
    if (width && width + needed > limit) {
      starts.push(from)
      width = 0
    }
    width += needed
  }
  for (const { 0: word, index: from } of whole.matchAll(PARTS)) {
    const seen = from + word.trimEnd().length
    if (word === '\n') {
      starts.push(from + 1)
      width = 0
    } else if (wide(from, seen) > limit) {
      let at = from
      for (const letter of lettersOf(word)) {
        place(at, at + letter.length)
        at += letter.length
      }
    } else {
      place(from, seen)
      width += wide(seen, from + word.length)
    }
  }

  /** As much as fits before the ellipsis. */
  const cut = (from: number, to: number) => {
    const look = runsOf(from, to)[0]?.look ?? base
    const dots = { text: end, look, width: widthOf(end, look), height: 0 }
    let last = to
    while (last > from && wide(from, last) + dots.width > limit) last--
    return [...runsOf(from, last), dots]
  }
  return starts.slice(0, most).map((from, index) => {
    const next = starts[index + 1]
    // Trailing spaces count, except where the line was broken.
    const to = next === undefined ? whole.length : from + whole.slice(from, next).trimEnd().length
    const isCut = next !== undefined && index === most - 1
    const runs = isCut ? cut(from, starts[index + 2] ?? whole.length) : runsOf(from, to)
    const at = Math.min(from, whole.length - 1) // an empty line gets its height from the line break
    const heights = [...runs, ...runsOf(at, at + 1)].map(({ height }) => height)
    return {
      runs,
      height: Math.max(...heights, 0),
      width: runs.reduce((sum, run) => sum + run.width, 0),
      missing: isCut ? wide(from, whole.length) - limit : undefined,
    }
  })
}

const wordsIn = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? String(props.text) : children.map(wordsIn).join('')

/** An empty field shows its placeholder, and is never lower than a line. */
function textOf(field: View): View {
  const { text, placeholder, placeholderTextColor, ...props } = field.props
  if (!text && wordsIn(field)) return field
  const shown = { ...field, name: 'RCTRawText', props: { text: text || placeholder || ' ' }, children: [] }
  return { ...field, props: { ...props, color: text ? props.color : placeholderTextColor }, children: [shown] }
}

/** The lines of a text or field of this width. */
export function linesOf(view: View, width: number, settings: TextSettings): Line[] {
  if (isField(view)) {
    const limit = hasManyLines(view) ? width : Infinity
    return breakLines(piecesOf(textOf(view), {}, settings, 1), limit, Infinity, '')
  }
  const { numberOfLines, ellipsizeMode, adjustsFontSizeToFit, minimumFontSize, includeFontPadding } = view.props
  const most = Number(numberOfLines) || Infinity
  let pieces = piecesOf(view, {}, settings, 1)
  if (adjustsFontSizeToFit) {
    const smallest = minimumFontSize ? Number(minimumFontSize) / (settings.isAndroid ? SCALE : 1) : 4
    for (let shrunk = 0.95; breakLines(pieces, width, Infinity, '').length > most; shrunk -= 0.05) {
      if (pieces.every(({ look }) => look.size <= smallest)) break
      pieces = piecesOf(view, {}, settings, shrunk)
    }
  }
  const lines = breakLines(pieces, width, most, ellipsizeMode === 'clip' ? '' : '…')

  const [first, last, look] = [lines[0], lines.at(-1), pieces[0]?.look]
  const isLoose = settings.isAndroid && includeFontPadding !== false && !pieces.some((piece) => piece.look.lineHeight)
  if (isLoose && first && last && look) {
    const { ascent, descent, extremes } = fontOf(look.family)
    first.height += (extremes[0] - ascent) * look.size
    last.height += (extremes[1] - descent) * look.size
  }
  return lines
}
