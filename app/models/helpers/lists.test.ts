import { types } from 'mobx-state-tree'
import { replaceById, replaceItems } from './lists'

const Person = types.model('Person', { id: types.identifier, name: types.string })
const Store = types.model({ list: types.array(Person), map: types.map(Person) }).actions((self) => ({
  fill(people: (typeof ana)[]) {
    replaceItems(self.list, people)
    replaceById(self.map, people, 'id')
  },
}))

const ana = { id: 'a', name: 'ana' }
const ben = { id: 'b', name: 'ben' }

test.each([
  ['an item with a field of the wrong type is dropped', [ana, { id: 'c', name: 7 }, ben], ['ana', 'ben']],
  ['null in place of an item is dropped', [null, ben], ['ben']],
  ['a response without a list changes nothing', {}, ['root']],
])('%s', (_, sent, names) => {
  const report = jest.spyOn(console, 'error').mockReturnValue()
  const store = Store.create({ list: [{ id: 'r', name: 'root' }], map: { r: { id: 'r', name: 'root' } } })
  store.fill(sent as never)
  expect(store.list.map(({ name }) => name)).toEqual(names)
  expect([...store.map.values()].map(({ name }) => name)).toEqual(names)
  expect(String(report.mock.calls[0])).toContain('Person')
  expect(String(report.mock.calls)).not.toContain('7')
})
