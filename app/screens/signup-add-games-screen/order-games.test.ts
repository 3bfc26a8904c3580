import { orderGames } from './order-games'

test('favourites come first, the others by name; equal names keep their order', () => {
  const games = [
    ['valorant-id', 'VALORANT'],
    ['z', 'Zed'],
    ['a2', 'alpha'],
    ['a1', 'Alpha'],
    ['call-of-duty-id', 'Call of Duty'],
    ['pga-tour-2k23-id', 'PGA TOUR 2K23'],
  ].map(([id = '', name = '']) => ({ id, name }))
  expect(orderGames(games).map(({ id }) => id)).toEqual([
    'pga-tour-2k23-id',
    'valorant-id',
    'call-of-duty-id',
    'a2',
    'a1',
    'z',
  ])
})
