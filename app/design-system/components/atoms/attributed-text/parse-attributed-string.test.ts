import { parseAttributedString } from './parse-attributed-string'

test.each([
  ['plain', ['plain']],
  ['<b>Ana</b> and <b>Bo</b>', ['*Ana', ' and ', '*Bo']],
  ['a <b>b\nc</b>', ['a ', '*b\nc']],
  ['1 < 2 <b>open', ['1 < 2 <b>open']],
  ['', []],
])('parses %j', (str, sections) => {
  const found = parseAttributedString({ str, boldedTextProps: { fontFamily: 'bold' } })
  expect(found.map(({ text, fontFamily }) => (fontFamily === 'bold' ? `*${text}` : text))).toEqual(sections)
})
