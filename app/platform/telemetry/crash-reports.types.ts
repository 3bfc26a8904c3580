export interface CrashReports {
  /** Reports an error that the app survives. */
  recordError(error: unknown): void
  /** The user that reports are assigned to; "" for none. */
  setCrashUser(id: string): Promise<void>
  setCrashAttribute(name: string, value: string): Promise<void>
}
