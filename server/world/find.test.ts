import { find } from './find'

const names = ['arcticfox', 'Hugo Lefèvre', 'FoxInSocks', 'velvet_fox', 'Night Owls']

test.each([
  ['fox', ['FoxInSocks', 'velvet_fox', 'arcticfox']],
  ['lefevre', ['Hugo Lefèvre']],
  ['  NIGHT-owls ', ['Night Owls']],
  ['', names],
  ['!?', []],
])('“%s” finds %j, the beginnings of words first', (text, found) => {
  expect(find(names, text, (name) => ({ name }))).toEqual(found)
})
