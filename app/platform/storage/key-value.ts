import { createMMKV } from 'react-native-mmkv'
import type { KeyValue } from './key-value.types'

/** By default, one interrupted save, as when the battery runs out, would lose everything saved. */
const store = createMMKV({ id: 'mmkv.default', recoveryStrategy: 'recover-on-error' })

export const { readText, writeText }: KeyValue = {
  readText(key) {
    // If it is opened before an iPhone's first unlock, the store seems empty, even after a restart of the JavaScript,
    // until `trim` clears its cache.
    if (!store.length) store.trim()
    return store.getString(key) ?? null
  },
  writeText: (key, text) => store.set(key, text),
}
