import { deepMerge } from './deep-merge'

test.each([
  [{ style: { size: 1, color: 'red' } }, { style: { color: 'blue' } }, { style: { size: 1, color: 'blue' } }],
  [{ style: { size: 1 } }, { style: undefined }, { style: { size: 1 } }],
  [{ style: { size: 1 } }, { style: null }, { style: null }],
  [{ style: { size: 1 } }, { style: 'none' }, { style: 'none' }],
  [{ list: [1, 2] }, { list: [3] }, { list: [3] }],
  [{ size: 1 }, undefined, { size: 1 }],
  [undefined, { size: 1 }, { size: 1 }],
])('%j overridden by %j', (base, override, expected) => {
  expect(deepMerge(base, override)).toEqual(expected)
})
