/** Storage that survives the end of the app. */
export interface Storage {
  secrets: Record<string, string>
  values: Record<string, unknown>
}

export const createSecureStore = ({ secrets }: Storage) => ({
  getValueWithKeyAsync: async (key: string) => secrets[key] ?? null,
  setValueWithKeyAsync: async (value: string, key: string) => {
    secrets[key] = value
    return true
  },
  deleteValueWithKeyAsync: async (key: string) => void delete secrets[key],
})

/** The key-value store is a native object. */
export function createHybridObject(name: string, { values }: Storage) {
  const listen = () => ({ remove() {} })
  const store = {
    set: (key: string, value: unknown) => {
      values[key] = value
    },
    getString: (key: string) => values[key],
    addOnValueChangedListener: listen,
    checkContentChanged() {},
    trim() {},
  }
  const objects: Record<string, object> = {
    MMKVPlatformContext: { getBaseDirectory: () => '/data', getAppGroupDirectory: () => undefined },
    MMKVFactory: { defaultMMKVInstanceId: 'mmkv.default', initializeMMKV() {}, createMMKV: () => store },
  }
  if (!objects[name]) throw new Error(`No native object is called ${name}`)
  return objects[name]
}
