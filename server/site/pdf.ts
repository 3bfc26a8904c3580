/** In points: narrow enough to read on a phone. */
const PAGE = { width: 420, height: 720, margin: 36 }

const styles = {
  title: { font: 'F2', size: 24, line: 32, after: 12 },
  heading: { font: 'F2', size: 14, line: 20, after: 4 },
  text: { font: 'F1', size: 12, line: 18, after: 12 },
} as const

export interface Paragraph {
  style: keyof typeof styles
  text: string
}

/** Helvetica's average width is about half the font size; bold a little more. */
const getLineLength = ({ font, size }: { font: string; size: number }) =>
  Math.floor((PAGE.width - 2 * PAGE.margin) / (size * (font === 'F2' ? 0.56 : 0.5)))

const wrap = (text: string, length: number) => text.match(new RegExp(`\\S.{0,${length - 1}}(?=\\s|$)`, 'g')) ?? []

const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&')

/** The drawing commands of each page. */
function layOut(paragraphs: Paragraph[]) {
  const pages: string[][] = []
  let y = 0
  for (const { style, text } of paragraphs) {
    const { font, size, line, after } = styles[style]
    for (const words of wrap(text, getLineLength(styles[style]))) {
      if (y < PAGE.margin + line) {
        pages.push([])
        y = PAGE.height - PAGE.margin
      }
      y -= line
      pages.at(-1)?.push(`BT /${font} ${size} Tf ${PAGE.margin} ${y} Td (${escaped(words)}) Tj ET`)
    }
    y -= after
  }
  return pages.map((commands) => commands.join('\n'))
}

/** Plain text in Latin-1; other characters are dropped. */
export function makePdf(paragraphs: Paragraph[]) {
  const pages = layOut(paragraphs)
  /** Each page object is followed by its content. */
  const pageNumber = (index: number) => 5 + 2 * index
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageNumber(index)} 0 R`).join(' ')}] >>`,
    ...['Helvetica', 'Helvetica-Bold'].map(
      (name) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`,
    ),
    ...pages.flatMap((commands, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${pageNumber(index) + 1} 0 R /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> >>`,
      `<< /Length ${commands.length} >>\nstream\n${commands}\nendstream`,
    ]),
  ]

  let file = '%PDF-1.4\n'
  const places = objects.map((object, index) => {
    const place = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  const count = objects.length + 1
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`
  const end = `trailer << /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`
  return Buffer.from(file + table + end, 'latin1')
}
