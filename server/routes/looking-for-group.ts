import { family, refuse } from './family'

export const lookingForGroup = family().get('/looking-for-group-event', () => {
  throw refuse(404, 'NotFound')
})
