import { API, LOCAL_SERVICES } from 'app/config/build-config'
import type { IDScannerModule } from './id-scanner.types'
import { useBirthdayForm } from './use-birthday-form'

/** The place for a package that reads documents with the camera: none is installed. */
const useNoScanner: IDScannerModule['useIDScanner'] = (onScan) => ({ openScanner: () => void onScan() })

export const { useIDScanner }: IDScannerModule = {
  useIDScanner: API.startsWith(LOCAL_SERVICES) ? useBirthdayForm : useNoScanner,
}
