import { en } from '.'

const texts = new Map(
  Object.entries(en).flatMap(([section, keys]) =>
    Object.entries<string>(keys).map(([key, text]) => [`${section}.${key}`, text]),
  ),
)
const places = (text = '') => [...new Set(text.match(/\{\{\w+\}\}/g))].sort().join()

test('every key has a text with well-formed {{placeholders}}', () => {
  const broken = [...texts].filter(([, text]) => !text.trim() || /[{}]/.test(text.replace(/\{\{\w+\}\}/g, '')))
  expect(broken).toEqual([])
})

test('a text and its plural take the same values', () => {
  const pairs = [...texts.keys()].filter((key) => texts.has(`${key}Plural`))
  expect(pairs).toContain('discoverScreen.mutualFriend')
  expect(pairs.filter((key) => places(texts.get(key)) !== places(texts.get(`${key}Plural`)))).toEqual([])
})
