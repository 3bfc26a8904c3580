import { createMMKV } from 'react-native-mmkv'
import type { KeyValue } from './key-value.types'

const store = createMMKV()

export const { readText, writeText }: KeyValue = {
  readText(key) {
    // Opened before an iPhone's first unlock, it seems empty until it is told to forget that, also after a restart.
    if (!store.length) store.trim()
    return store.getString(key) ?? null
  },
  writeText: (key, text) => store.set(key, text),
}
