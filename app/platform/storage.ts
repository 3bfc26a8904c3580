import { readText, writeText } from './key-value'

/** The value saved under the key, or null. Fails when what is there cannot be read. */
export const load = async (key: string): Promise<unknown> => JSON.parse(readText(key) ?? 'null')

/** Whether the device took it; never fails. */
export const save = async (key: string, value: unknown): Promise<boolean> => {
  try {
    writeText(key, JSON.stringify(value))
    return true
  } catch {
    return false
  }
}
