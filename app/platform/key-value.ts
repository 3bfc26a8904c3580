import { createMMKV } from 'react-native-mmkv'
import type { KeyValue } from './key-value.types'

const store = createMMKV()

export const { readText, writeText }: KeyValue = {
  readText: (key) => store.getString(key) ?? null,
  writeText: (key, text) => store.set(key, text),
}
