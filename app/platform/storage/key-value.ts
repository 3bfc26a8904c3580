import { createMMKV } from 'react-native-mmkv'
import type { KeyValue } from './key-value.types'

/** By default a single save that was cut off, as by an empty battery, would cost everything saved. */
const store = createMMKV({ id: 'mmkv.default', recoveryStrategy: 'recover-on-error' })

export const { readText, writeText }: KeyValue = {
  readText(key) {
    // Opened before an iPhone's first unlock it seems empty, even to newly started JavaScript, until this clears its cache.
    if (!store.length) store.trim()
    return store.getString(key) ?? null
  },
  writeText: (key, text) => store.set(key, text),
}
