/** Firebase's count of who uses the app, beside the named events of `analytics`. */
export interface Audience {
  setAudienceUser(user: { id: string; username: string; admin: boolean } | null): Promise<void>
}
