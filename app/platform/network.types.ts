export interface Network {
  /** Calls back with each change of whether the device has a network, from the current state on. */
  onConnectionChange(listener: (isConnected: boolean) => void): () => void
}
