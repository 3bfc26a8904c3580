import { family } from './family'

export const games = family()
  .get('/games', (c) => c.json([]))
  .get('/user-games', (c) => c.json([]))
