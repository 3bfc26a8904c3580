import { readFileSync } from 'node:fs'

const fileOf = (weight: string) => `node_modules/@expo-google-fonts/montserrat/${weight}/Montserrat_${weight}.ttf`

/** The system's own font isn't at hand: ours is about as wide. */
export const fontFiles = {
  'Gotham-Black': fileOf('900Black'),
  'Gotham-Bold': fileOf('700Bold'),
  'Gotham-Medium': fileOf('500Medium'),
  'Gotham-Book': fileOf('400Regular'),
  'Gotham-Light': fileOf('300Light'),
  System: fileOf('400Regular'),
}

/** Reads a font file's glyph metrics, relative to the font size. */
function readFont(file: string) {
  const data = readFileSync(file)
  const short = (at: number) => data.readUInt16BE(at)
  const signed = (at: number) => data.readInt16BE(at)
  const tables: Record<string, number> = {}
  for (let at = 12; at < 12 + 16 * short(4); at += 16)
    tables[data.toString('latin1', at, at + 4)] = data.readUInt32BE(at + 8)
  const { head = 0, hhea = 0, hmtx = 0, cmap = 0 } = tables
  const unit = short(head + 18)

  // Characters are stored in ranges, each with the offset to its glyph ids.
  const ranges = cmap + data.readUInt32BE(cmap + 8)
  const size = short(ranges + 6)
  const glyphOf = (letter: number) => {
    for (let at = ranges + 14; at < ranges + 14 + size; at += 2) {
      if (short(at) < letter) continue
      const [from, shift, offset] = [at + size + 2, at + 2 * size + 2, at + 3 * size + 2]
      if (short(from) > letter) return 0
      const glyph = short(offset) ? short(offset + short(offset) + 2 * (letter - short(from))) : letter
      return glyph && (glyph + short(shift)) % 65536
    }
    return 0
  }
  const widths = new Map<number, number>()
  return {
    ascent: signed(hhea + 4) / unit,
    descent: -signed(hhea + 6) / unit,
    /** How far the highest and the lowest glyph reach from the baseline. */
    extremes: [signed(head + 42) / unit, -signed(head + 38) / unit] as const,
    widthOf(letter: number) {
      const known = widths.get(letter)
      if (known !== undefined) return known
      const glyph = glyphOf(letter)
      const width = glyph ? short(hmtx + 4 * Math.min(glyph, short(hhea + 34) - 1)) / unit : EMOJI
      widths.set(letter, width)
      return width
    },
  }
}

/** Width of a character that the font lacks: the system font renders it, and it is mostly an emoji. */
const EMOJI = 1.2

const fonts = new Map<string, ReturnType<typeof readFont>>()

export function fontOf(family: string) {
  const file = fontFiles[family as keyof typeof fontFiles] ?? fontFiles.System
  const font = fonts.get(file) ?? readFont(file)
  fonts.set(file, font)
  return font
}
