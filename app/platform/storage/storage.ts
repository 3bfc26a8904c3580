import { readText, writeText } from './key-value'

/** The saved value, or null. Rejects when it can't be read. */
export const load = async (key: string): Promise<unknown> => JSON.parse(readText(key) ?? 'null')

/** Resolves to whether it was saved; never rejects. */
export const save = async (key: string, value: unknown): Promise<boolean> => {
  try {
    writeText(key, JSON.stringify(value))
    return true
  } catch {
    return false
  }
}
