export interface CrashReports {
  /** Reports a failure that the app survives. */
  recordError(error: unknown): void
  /** The user that reports belong to; nobody for an empty id. */
  setCrashUser(id: string): Promise<void>
  setCrashAttribute(name: string, value: string): Promise<void>
}
