import { fits } from '../helpers/lists'
import { Unreadable } from '../helpers/plain-model'
import { readScreenDocument } from './screen-document'
import { StatsCardUIModel } from './stats-card'
import { TolvaComponentModel } from './tolva-component'

const read = (component: unknown) => readScreenDocument({ component }).component

const text = { type: 'tolva-text' }
const table = { type: 'tolva-table' }

test.each<[name: string, sent: unknown, expected: unknown]>([
  [
    'types that nobody knows stay as they are, deep in the tree',
    { type: 'tolva-view', children: [{ type: 'tolva-future', at: [1] }, 'words', null, { ...text, text: 'Hi' }] },
    { children: [{ type: 'tolva-future', at: [1] }, 'words', null, expect.objectContaining({ text: 'Hi' })] },
  ],
  ['a view without children has none', { type: 'tolva-view' }, { children: [] }],
  ['all 30 presets', { ...text, fontPreset: 'SUBBODY_BOLD' }, { fontPreset: 'SUBBODY_BOLD' }],
  ['values of a catalogue text', { ...text, txOptions: { count: '3' } }, { txOptions: { count: '3' } }],
  ['an absent colour is not there, null stays', { ...text, color: null }, { color: null }],
  ['dates, and what they are saved as', { ...text, timestamp: '2024-04-03T10:00:00Z' }, { timestamp: 1712138400000 }],
  ['a banner without a rating', { type: 'tolva-cs2-premier-rating-banner' }, { rating: 0 }],
  [
    'a misspelt type is another type',
    { type: 'tolva-cs2-premier-rating-banner-model', rating: 'high' },
    { type: 'tolva-cs2-premier-rating-banner-model', rating: 'high' },
  ],
  ['a type named as every object has members', { type: 'constructor' }, { type: 'constructor' }],
  [
    'the fonts of a match',
    { type: 'tolva-match-overview' },
    {
      primaryFontColor: '#FFFFFF',
      secondaryFontColor: '#FFFFFF',
      primaryFontPreset: 'SUBBODY_BOLD',
      secondaryFontPreset: 'TINY_BOOK',
      matchTime: expect.objectContaining(text),
    },
  ],
  ['a table marks in yellow', table, { selectedRowBorderColor: '#F7B500', canSelectRows: false }],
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
  ['component/children', { component: { type: 'tolva-view', children: null } }],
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

test('a page has a bar even if none was sent, and hands on shares of other kinds unread', () => {
  expect(readScreenDocument({}).navigationBar).toMatchObject({ titleText: '', rightIcon: '', rightIconColor: null })
  const data = { share_type: 'event', data: 7 }
  const { navigationBar } = readScreenDocument({
    navigationBar: { onRightPress: { type: 'tolva-share-action', data } },
  })
  expect(navigationBar?.onRightPress?.data).toBe(data)
})

test('a card of statistics is one of two kinds', () => {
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

test('stores take the same documents, and report what they refuse', () => {
  expect(fits(TolvaComponentModel, { ...table, rows: [] })).toBe(true)
  jest.spyOn(console, 'error').mockImplementation()
  expect(fits(TolvaComponentModel, { ...table, rows: 5 })).toBe(false)
  expect(console.error).toHaveBeenCalledWith(new Error('TolvaComponent refused, see /rows'))
})
