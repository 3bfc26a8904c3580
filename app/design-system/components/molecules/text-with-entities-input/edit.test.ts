import { TextWithEntitiesModel } from 'app/models/records/text-with-entities'
import { insertMention, takeEdit } from './edit'

/** "|" is the caret, two of them a selection; "[…]" a mention. */
const read = (drawing: string) => {
  const bare = drawing.replace(/[[\]]/g, '')
  const text = bare.replace(/\|/g, '')
  const value = TextWithEntitiesModel.create({ text })
  for (const { 0: mention, index } of drawing.replace(/\|/g, '').matchAll(/\[[^\]]+\]/g)) {
    const start = index - 2 * value.entities.length
    value.addEntity({ type: 'user', range: { start, end: start + mention.length - 2 }, data: { user_id: 'u' } })
  }
  const start = bare.indexOf('|')
  return { value, text, selection: { start, end: Math.max(bare.lastIndexOf('|') - 1, start) } }
}

const draw = ({ text, entities }: ReturnType<typeof read>['value']) =>
  entities
    .map(({ range }) => range)
    .sort((a, b) => b.start - a.start)
    .reduce(
      (drawn, { start, end }) => `${drawn.slice(0, start)}[${drawn.slice(start, end)}]${drawn.slice(end)}`,
      text ?? '',
    )

test.each([
  ['typing before a mention moves it', 'hi |[@ana]', 'hi a@ana', 'hi a[@ana]'],
  ['typing right after a mention keeps it', '[@ana]|', '@anaa', '[@ana]a'],
  ['typing within a mention turns it into plain text', '[@a|na] [@bo]', '@axna @bo', '@axna [@bo]'],
  ['backspace right after a mention turns it into plain text', '[@ana]| x', '@an x', '@an x'],
  ['backspace right before a mention moves it', 'a |[@ana]', 'a@ana', 'a[@ana]'],
  ['deleting forward into a mention turns it into plain text', 'a |[@ana]', 'a ana', 'a ana'],
  ['typing over a part of a mention turns it into plain text', 'a| [@a|na] b', 'axna b', 'axna b'],
  ['deleting the text between two mentions keeps both', '[@ana]| and |[@bo]', '@ana@bo', '[@ana][@bo]'],
  ['correcting the word before a mention moves it', 'teh| [@ana]', 'their @ana', 'their [@ana]'],
  ['deleting an emoji before a mention moves it by two code units', '😀| [@ana]', ' @ana', ' [@ana]'],
])('%s', (_, before, text, after) => {
  const { value, selection } = read(before)
  takeEdit(value, text, selection, [])
  expect(draw(value)).toBe(after)
})

test('a selection reported only after the edit leaves the mention intact', () => {
  const { value } = read('[@ana] x')
  takeEdit(value, '@anay x', { start: 5, end: 5 }, [])
  expect(draw(value)).toBe('[@ana]y x')
})

test.each([
  ['@|', '@a', 'a'],
  ['hi |', 'hi @', ''],
  ['hi @A|', 'hi @AN', 'an'],
  ['hi @an|', 'hi @a', 'a'],
  ['a|', 'a@', null],
  ['@an|', '@an ', null],
  ['@an x|', '@an ', null],
  ['[@ana]|', '@anab', null],
  ['|', '@an', undefined],
  ['|hi @an|', 'pasted text', null],
  ['|hi @an|', '', null],
])('editing "%s" to "%s" sets the search for mentions to %j', (before, text, query) => {
  const { value, selection } = read(before)
  expect(takeEdit(value, text, selection, []).query).toBe(query)
})

test.each([
  ['see twitch.tv/ana|', 'see twitch.tv/ana ', ['twitch.tv/ana']],
  ['Twitch.TV| now', 'Twitch.TV\n now', ['Twitch.TV']],
  ['twitch.tv|', 'twitch.tvs', []],
  ['eviltwitch.tv|', 'eviltwitch.tv ', []],
  ['|', 'twitch.tv ', []],
])('editing "%s" to %j links %j', (before, text, links) => {
  const { value, selection } = read(before)
  takeEdit(value, text, selection, ['twitch.tv'])
  expect(value.entities.map(({ data }) => 'url' in data && data.url)).toEqual(links)
})

test('choosing a person replaces the word before the caret with a mention', () => {
  const { value, selection } = read('hi @re|, [@ana]')
  const caret = insertMention(value, selection.start, { id: 'r', username: 'redfox' })
  expect(value.text?.slice(0, caret)).toBe('hi @redfox ')
  expect(draw(value)).toBe('hi [@redfox] , [@ana]')
  expect(value.entities.at(-1)).toMatchObject({ type: 'user', data: { user_id: 'r' } })
})
