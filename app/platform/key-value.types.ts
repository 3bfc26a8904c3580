/** Texts kept on the device under a name, unprotected. Writing throws when the device refuses. */
export interface KeyValue {
  readText(key: string): string | null
  writeText(key: string, text: string): void
}
