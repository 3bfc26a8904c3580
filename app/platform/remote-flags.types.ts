export interface RemoteFlags {
  /** All flags with their current values, as strings. Rejects when the service doesn't answer. */
  fetchRemoteFlags(): Promise<Record<string, string>>
}
