export interface RemoteFlags {
  /** Every flag of the service as text, as it is now. Fails when the service does not answer. */
  fetchRemoteFlags(): Promise<Record<string, string>>
}
