import type { GamePreferencesRecord, LFGOptionRecord } from 'app/api/records/lfg'
import { LFGPreferencesModel } from './lfg-preferences'

const option = (more: Partial<LFGOptionRecord> = {}): LFGOptionRecord => ({ label: 'x', value: false, ...more })

const preferences = (more: GamePreferencesRecord = {}) =>
  LFGPreferencesModel.create({
    matchTypes: {
      ranked: option({ type: 'multi', roleSet: 'team', matchTypeSet: 'main', value: true }),
      casual: option({ type: 'multi', roleSet: 'team', matchTypeSet: 'main' }),
      duel: option({ type: 'multi', roleSet: 'pair', matchTypeSet: 'main' }),
      party: option({ type: 'exclusive', matchTypeSet: 'other' }),
    },
    matchTypeSets: { main: option({ type: 'exclusive', value: true }), other: option({ type: 'exclusive' }) },
    ...more,
  })

test.each([
  ['with the same roles keeps the others', ['casual'], ['ranked', 'casual']],
  ['with other roles deselects the others', ['casual', 'duel'], ['duel']],
  ['that is exclusive deselects the others', ['casual', 'party'], ['party']],
  ['deselects an exclusive one', ['party', 'casual'], ['casual']],
])('selecting a match type %s', (_, chosen, expected) => {
  const own = preferences()
  for (const key of chosen) own.matchTypes.get(key)?.changeValue(true)
  expect(own.selectedMatchTypes).toEqual(expected)
})

test('deselecting a set, by hand or by choosing another, deselects its match types', () => {
  const own = preferences()
  own.matchTypeSets.get('other')?.changeValue(true)
  expect([own.selectedMatchTypeSets, own.selectedMatchTypes]).toEqual([['other'], []])
  own.matchTypes.get('party')?.changeValue(true)
  own.matchTypeSets.get('main')?.changeValue(false)
  expect(own.selectedMatchTypes).toEqual(['party'])
})

const counted = { matchTypes: { ranked: option({ value: true, minCharacterSelect: 2, maxCharacterSelect: 2 }) } }
const characters = (...values: boolean[]) =>
  Object.fromEntries(values.map((value, at) => [`c${at}`, option({ value })]))
const roleSets = (value: boolean) => ({ team: { teamSize: 5, roles: { top: option({ value }) } } })
const mapSets = (value: boolean) => ({ all: { maps: { castle: option({ value }) } } })

test.each<[string, GamePreferencesRecord, boolean]>([
  ['a match type alone', {}, true],
  ['no match type', { matchTypes: { ranked: option() } }, false],
  ['no role of several', { roleSets: roleSets(false) }, false],
  ['a role', { roleSets: roleSets(true) }, true],
  ['a character in place of a role', { roleSets: roleSets(false), characters: characters(true) }, true],
  ['too few characters', { ...counted, characters: characters(true, false, false) }, false],
  ['as many characters as needed', { ...counted, characters: characters(true, true, false) }, true],
  ['too many characters', { ...counted, characters: characters(true, true, true) }, false],
  ['maps that belong to no selected match type', { mapSets: mapSets(true) }, false],
  ['a map', { mapSets: mapSets(true), matchTypes: { ranked: option({ value: true, mapSet: 'all' }) } }, true],
])('preferences with %s are complete: %s', (_, more, expected) => {
  expect(preferences(more).filledOut).toBe(expected)
})
