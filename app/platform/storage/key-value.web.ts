import type { KeyValue } from './key-value.types'

export const { readText, writeText }: KeyValue = {
  readText: (key) => localStorage.getItem(key),
  writeText: (key, text) => localStorage.setItem(key, text),
}
