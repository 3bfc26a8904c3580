/** Without accents, case and punctuation: "Lefèvre" is found by "lefevre", and "nova_k" by "Nova K". */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[\s\p{P}]+/gu, ' ')
    .trim()
    .toLowerCase()

interface Searched {
  name?: string | null
  /** Found by the beginnings of its words only. */
  texts?: (string | null | undefined)[]
}

/** Lower is better; undefined doesn't fit. */
function rank(wanted: string, { name, texts = [] }: Searched) {
  const known = plain(name ?? '')
  if (known.startsWith(wanted)) return 0
  if (known.includes(` ${wanted}`)) return 1
  if (texts.some((text) => ` ${plain(text ?? '')}`.includes(` ${wanted}`))) return 2
  return known.includes(wanted) ? 3 : undefined
}

/** What fits a text, best first and else in the given order. An empty text fits everything. */
export function find<Thing>(things: Thing[], text: string, read: (thing: Thing) => Searched): Thing[] {
  const wanted = plain(text)
  if (!wanted) return text.trim() ? [] : things
  return things
    .flatMap((thing) => {
      const place = rank(wanted, read(thing))
      return place === undefined ? [] : { thing, place }
    })
    .sort((one, other) => one.place - other.place)
    .map(({ thing }) => thing)
}
