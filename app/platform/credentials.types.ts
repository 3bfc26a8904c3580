/** The platform's protected storage, for tokens only. On iOS it outlives the app. */
export interface Credentials {
  readCredential(name: string): Promise<string | null>
  /** An empty value removes what is there. */
  writeCredential(name: string, value: string): Promise<void>
}
