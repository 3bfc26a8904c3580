/** @jest-environment node */
import { World } from '../world/world'
import { checkUsername } from './usernames'

test.each([
  [['tolva_support', 'TolvaSupport1', 'adm1n', 'the-admin', 't0lva', 'support', 'Support_24', '5upp0rt'], false],
  [['support_main', 'healer-support', 'supporter', 'tolvafan', 'badminton'], true],
])('the usernames %j are allowed: %s', (names, areFree) => {
  const world = new World('http://localhost', 'bare')
  const free = names.filter((name) => {
    try {
      checkUsername(world, name)
      return true
    } catch {
      return false
    }
  })
  expect(free).toEqual(areFree ? names : [])
})
