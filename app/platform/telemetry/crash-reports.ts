import { getCrashlytics, recordError as record, setAttribute, setUserId } from '@react-native-firebase/crashlytics'
import type { CrashReports } from './crash-reports.types'

export const { recordError, setCrashUser, setCrashAttribute }: CrashReports = {
  recordError: (error) => record(getCrashlytics(), error instanceof Error ? error : new Error(String(error))),
  async setCrashUser(id) {
    await setUserId(getCrashlytics(), id)
  },
  async setCrashAttribute(name, value) {
    await setAttribute(getCrashlytics(), name, value)
  },
}
