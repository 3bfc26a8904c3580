export interface Network {
  /** Calls back with whether the device is online: now, and on every change. */
  onConnectionChange(listener: (isConnected: boolean) => void): () => void
}
