/**
 * The users who send the requests. `owner` created everything that the requests name, and has blocked `blocked`.
 * `reserved` is kept out because of their username. See the stage.
 */
export const cast = ['owner', 'friend', 'moderator', 'stranger', 'banned', 'blocked', 'reserved', 'signed-out'] as const
export type Role = (typeof cast)[number]

/**
 * A request and the users who may send it; all others are refused. `given` is the request's body. For a request that
 * everybody may send, it is a text that only these users find in the response.
 */
export type Right = [request: string, may: readonly Role[], given?: object | string]

export const everybody = cast
export const withAccount = cast.filter((role) => role !== 'signed-out')
export const signedIn = withAccount.filter((role) => role !== 'reserved')
export const unblocked = signedIn.filter((role) => role !== 'blocked')
export const unbanned = signedIn.filter((role) => role !== 'banned')
/** The club's members. */
export const members = ['owner', 'friend', 'moderator', 'blocked'] as const
export const friends = ['owner', 'friend'] as const

export function form(fields: Record<string, string | Blob>) {
  const data = new FormData()
  for (const [name, value] of Object.entries(fields)) data.append(name, value)
  return data
}

const dot = Buffer.from('R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==', 'base64')
export const picture = new File([dot], 'me.gif', { type: 'image/gif' })
