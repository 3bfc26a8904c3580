/**
 * Who asks. `owner` made all that is named in the requests, and has blocked `blocked`, and the name of
 * `reserved` keeps them out; see the stage.
 */
export const cast = ['owner', 'friend', 'moderator', 'stranger', 'banned', 'blocked', 'reserved', 'signed-out'] as const
export type Role = (typeof cast)[number]

/**
 * A request and who may send it; all others are refused. An object is the request's body; a text is what the answer
 * shows to those people only, where everybody gets one.
 */
export type Right = [request: string, may: readonly Role[], given?: object | string]

export const everybody = cast
export const withAccount = cast.filter((role) => role !== 'signed-out')
export const signedIn = withAccount.filter((role) => role !== 'reserved')
export const unblocked = signedIn.filter((role) => role !== 'blocked')
export const unbanned = signedIn.filter((role) => role !== 'banned')
/** Those in the club. */
export const members = ['owner', 'friend', 'moderator', 'blocked'] as const
export const friends = ['owner', 'friend'] as const

export function form(fields: Record<string, string | Blob>) {
  const data = new FormData()
  for (const [name, value] of Object.entries(fields)) data.append(name, value)
  return data
}

const dot = Buffer.from('R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==', 'base64')
export const picture = new File([dot], 'me.gif', { type: 'image/gif' })
