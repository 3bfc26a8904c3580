import { createRouter, refuse } from './create-router'

export const lookingForGroup = createRouter().get('/looking-for-group-event', () => {
  throw refuse(404, 'NotFound')
})
