/** The platform's secure storage, for tokens only. On iOS it survives an uninstall. */
export interface Credentials {
  /** Rejects while the storage is locked, as before the first unlock after a reboot. */
  readCredential(name: string): Promise<string | null>
  /** An empty value deletes the credential. */
  writeCredential(name: string, value: string): Promise<void>
  /** Calls back when another browser tab changed a credential. */
  onCredentialChange(listener: (name: string, value: string | null) => void): void
}
