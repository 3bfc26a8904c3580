/** Firebase's own usage statistics, besides the named events of `analytics`. */
export interface Audience {
  setAudienceUser(user: { id: string; username: string; admin: boolean } | null): Promise<void>
}
