export interface RemoteFlags {
  /** All flags with their current values, as strings. Rejects with `NoAnswer` without a network. */
  fetchRemoteFlags(): Promise<Record<string, string>>
}
