import type { CrashReports } from './crash-reports.types'

/** The service supports phones only; browsers log to the console. */
export const { recordError, setCrashUser, setCrashAttribute }: CrashReports = {
  recordError: (error) => console.error(error),
  setCrashUser: async () => {},
  setCrashAttribute: async () => {},
}
