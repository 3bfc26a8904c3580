/** Key-value storage for strings, unprotected. Writing throws when the device refuses, as when it is full. */
export interface KeyValue {
  readText(key: string): string | null
  writeText(key: string, text: string): void
}
