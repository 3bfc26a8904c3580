import { API } from 'app/config/build-config'
import type { IDScannerModule } from './id-scanner.types'
import { useBirthdayForm } from './use-birthday-form'

/** The place for a package that reads documents with the camera: none is installed. */
const useNoScanner: IDScannerModule['useIDScanner'] = (onScan) => ({ openScanner: () => void onScan() })

/** Production servers must have https. */
const isProduction = API.startsWith('https:')

export const { useIDScanner }: IDScannerModule = { useIDScanner: isProduction ? useNoScanner : useBirthdayForm }
