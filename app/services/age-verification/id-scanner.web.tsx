import type { IDScannerModule } from './id-scanner.types'
import { useBirthdayForm } from './use-birthday-form'

export const { useIDScanner }: IDScannerModule = { useIDScanner: useBirthdayForm }
