import { isValid } from '../helpers/lists'
import { Unreadable } from '../helpers/plain-model'
import { readScreenDocument } from './screen-document'
import { StatsCardUIModel } from './stats-card'
import { TolvaComponentModel } from './tolva-component'

const read = (component: unknown) => readScreenDocument({ component }).component

const text = { type: 'tolva-text' }
const table = { type: 'tolva-table' }

test.each<[name: string, sent: unknown, expected: unknown]>([
  [
    'unknown types as they are, even deep in the tree',
    { type: 'tolva-view', children: [{ type: 'tolva-future', at: [1] }, 'words', null, { ...text, text: 'Hi' }] },
    { children: [{ type: 'tolva-future', at: [1] }, 'words', null, expect.objectContaining({ text: 'Hi' })] },
  ],
  ['a view without children', { type: 'tolva-view' }, { children: [] }],
  ['null in place of an absent list as an empty one', { type: 'tolva-view', children: null }, { children: [] }],
  ['a font preset', { ...text, fontPreset: 'SUBBODY_BOLD' }, { fontPreset: 'SUBBODY_BOLD' }],
  ['the values of a translated text', { ...text, txOptions: { count: '3' } }, { txOptions: { count: '3' } }],
  ['a null colour as null', { ...text, color: null }, { color: null }],
  ['dates as timestamps', { ...text, timestamp: '2024-04-03T10:00:00Z' }, { timestamp: 1712138400000 }],
  ['a banner without a rating as 0', { type: 'tolva-cs2-premier-rating-banner' }, { rating: 0 }],
  [
    'a misspelt type as an unknown one',
    { type: 'tolva-cs2-premier-rating-banner-model', rating: 'high' },
    { type: 'tolva-cs2-premier-rating-banner-model', rating: 'high' },
  ],
  ['a type named like a member of every object', { type: 'constructor' }, { type: 'constructor' }],
  [
    'a match with its default fonts and colours',
    { type: 'tolva-match-overview' },
    {
      primaryFontColor: '#FFFFFF',
      secondaryFontColor: '#FFFFFF',
      primaryFontPreset: 'SUBBODY_BOLD',
      secondaryFontPreset: 'TINY_BOOK',
      matchTime: expect.objectContaining(text),
    },
  ],
  ['a table with its default settings', table, { selectedRowBorderColor: '#F7B500', canSelectRows: false }],
])('reads %s', (_, sent, expected) => {
  const node = read(sent)
  expect(node).toEqual(expect.objectContaining(expected))
  expect(read(node)).toEqual(node) // as from a snapshot
})

test('drops fields that a node does not have', () => {
  expect(read({ ...text, textAlign: 'center' })).not.toHaveProperty('textAlign')
  expect(read(text)).not.toHaveProperty('color')
})

test.each<[field: string, sent: unknown]>([
  ['component/children', { component: { type: 'tolva-view', children: 'none' } }],
  [
    'component/children/1/fontPreset',
    { component: { type: 'tolva-view', children: [text, { ...text, fontPreset: 'HUGE' }] } },
  ],
  ['component/txOptions/count', { component: { ...text, txOptions: { count: 3 } } }],
  ['component/text', { component: { ...text, text: 5 } }],
  ['component/timestamp', { component: { ...text, timestamp: 'soon' } }],
  ['component/rows/0/type', { component: { ...table, rows: [{ id: 'a' }] } }],
  ['navigationBar/onRightPress/type', { navigationBar: { onRightPress: { type: 'tolva-future-action' } } }],
  [
    'navigationBar/onRightPress/data/data',
    { navigationBar: { onRightPress: { type: 'tolva-share-action', data: { share_type: 'match-details' } } } },
  ],
  ['state', { state: [] }],
  ['', 'no document'],
])('refuses a whole document for %s', (field, sent) => {
  expect(() => readScreenDocument(sent)).toThrow(new Unreadable(field))
})

test('a page has a navigation bar even if none was sent, and keeps shares of other types unparsed', () => {
  for (const sent of [{}, { navigationBar: null }])
    expect(readScreenDocument(sent).navigationBar).toMatchObject({ titleText: '', rightIcon: '', rightIconColor: null })
  const data = { share_type: 'event', data: 7 }
  const { navigationBar } = readScreenDocument({
    navigationBar: { onRightPress: { type: 'tolva-share-action', data } },
  })
  expect(navigationBar?.onRightPress?.data).toBe(data)
})

test('both types of stats card are read', () => {
  expect(StatsCardUIModel.read({ game_id: 'g', characterImageUrls: null })).toMatchObject({
    type: 'stat-card',
    characterImageUrls: null,
    rank: { stat: text },
  })
  expect(StatsCardUIModel.read({ type: 'no-stats', message: 'Soon', title: 5 })).toEqual({
    type: 'no-stats',
    gameName: '',
    backgroundImgUrl: '',
    message: 'Soon',
  })
})

test('stores accept the same documents, and report invalid ones', () => {
  expect(isValid(TolvaComponentModel, { ...table, rows: [] })).toBe(true)
  jest.spyOn(console, 'error').mockImplementation()
  expect(isValid(TolvaComponentModel, { ...table, rows: 5 })).toBe(false)
  expect(console.error).toHaveBeenCalledWith(new Error('TolvaComponent refused, see /rows'))
})
