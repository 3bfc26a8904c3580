/** Storage that survives the end of the app. */
export interface Storage {
  secrets: Record<string, string>
  values: Record<string, unknown>
  /** Permissions that Android has already asked for. */
  asked?: Set<string>
  /** Unreadable, as on an iPhone that hasn't been unlocked since it started. */
  isLocked?: boolean
  /** The key-value store was opened while locked: it seems empty until `trim` makes it look again. */
  seemsEmpty?: boolean
}

export const createSecureStore = (storage: Storage) => ({
  async getValueWithKeyAsync(key: string) {
    if (storage.isLocked) throw new Error('User interaction is not allowed')
    return storage.secrets[key] ?? null
  },
  setValueWithKeyAsync: async (value: string, key: string) => {
    storage.secrets[key] = value
    return true
  },
  deleteValueWithKeyAsync: async (key: string) => void delete storage.secrets[key],
})

/** The key-value store is a native object. */
export function createHybridObject(name: string, storage: Storage) {
  const listen = () => ({ remove() {} })
  const store = {
    get length() {
      return storage.seemsEmpty ? 0 : Object.keys(storage.values).length
    },
    set(key: string, value: unknown) {
      if (storage.seemsEmpty) throw new Error('Failed to set value')
      storage.values[key] = value
    },
    getString: (key: string) => (storage.seemsEmpty ? undefined : storage.values[key]),
    addOnValueChangedListener: listen,
    checkContentChanged() {},
    trim() {
      storage.seemsEmpty = storage.isLocked
    },
  }
  /** One for the whole process, however often the JavaScript starts. */
  const createMMKV = () => {
    storage.seemsEmpty ??= storage.isLocked
    return store
  }
  const objects: Record<string, object> = {
    MMKVPlatformContext: { getBaseDirectory: () => '/data', getAppGroupDirectory: () => undefined },
    MMKVFactory: { defaultMMKVInstanceId: 'mmkv.default', initializeMMKV() {}, createMMKV },
  }
  if (!objects[name]) throw new Error(`No native object is called ${name}`)
  return objects[name]
}
