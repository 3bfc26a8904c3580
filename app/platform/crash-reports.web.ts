import type { CrashReports } from './crash-reports.types'

/** The service takes reports from phones only; in the browser whoever looks finds them in its console. */
export const { recordError, setCrashUser, setCrashAttribute }: CrashReports = {
  recordError: (error) => console.error(error),
  setCrashUser: async () => {},
  setCrashAttribute: async () => {},
}
