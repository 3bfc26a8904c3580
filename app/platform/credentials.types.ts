/** The platform's protected storage, for tokens only. On iOS it outlives the app. */
export interface Credentials {
  /** Fails while the storage cannot be read, as on a phone that was not unlocked since its start. */
  readCredential(name: string): Promise<string | null>
  /** An empty value removes what is there. */
  writeCredential(name: string, value: string): Promise<void>
  /** Calls back when another tab of the browser changed a credential. */
  onCredentialChange(listener: (name: string, value: string | null) => void): void
}
