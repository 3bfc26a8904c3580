import { account } from './families/account'
import { signIn } from './families/sign-in'
import type { Http } from './http'

/** Every endpoint of the server by its name; a family file holds those that belong together. */
export const createEndpoints = (http: Http) => ({
  ...signIn(http),
  ...account(http),
})

export type Endpoints = ReturnType<typeof createEndpoints>
