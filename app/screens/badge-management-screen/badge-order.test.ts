import { SEPARATOR, settle, step, toRows } from './badge-order'

/** Rows from a text such as "AB|C": a letter for each badge, and the separator. */
const parse = (text: string) => [...text].map((letter) => (letter === '|' ? SEPARATOR : letter))
const print = (rows: string[]) => rows.map((row) => (row === SEPARATOR ? '|' : row)).join('')

test('displayed badges are in their own order, the others by name', () => {
  const badge = (id: string, display_name: string, order_index: number | null) => ({ id, display_name, order_index })
  const badges = [badge('A', 'zeta', null), badge('B', 'Eta', null), badge('C', 'x', 1), badge('D', 'y', 0)]
  const shown = (rows: ReturnType<typeof toRows>) => print(rows.map((row) => (row === SEPARATOR ? row : row.id)))
  expect(shown(toRows(badges))).toBe('DC|BA')
  expect(shown(toRows([]))).toBe('|')
})

test.each([
  ['ABCE|D', 'ABCE|D'],
  ['EABCD|', 'EABC|D'],
  ['ABCDEF|G', 'ABCD|EFG'],
])('badges dropped as %s settle as %s', (dropped, settled) => expect(print(settle(parse(dropped)))).toBe(settled))

test.each([
  ['AB|C', 'C', -1, 'ABC|'],
  ['AB|C', 'B', 1, 'A|BC'],
  ['AB|C', 'A', -1, 'AB|C'],
  ['AB|C', 'C', 1, 'AB|C'],
  ['ABCD|EF', 'E', -1, 'ABCE|DF'],
  ['ABCD|EF', 'F', -1, 'ABCD|FE'],
] as const)('in %s, moving %s by %i gives %s', (before, badge, by, after) =>
  expect(print(step(parse(before), badge, by))).toBe(after),
)
