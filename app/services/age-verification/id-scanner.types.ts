import type { ReactNode } from 'react'

/** What an identity document says. It is never stored nor logged. */
export interface IDScan {
  isExpired: boolean
  /** As far as it could be read. */
  dateOfBirth?: { day?: number; month?: number; year?: number }
}

export interface IDScannerModule {
  useIDScanner(): {
    /** Resolves to an empty list on cancel, and to nothing where no document can be scanned. */
    scanID: () => Promise<IDScan[] | undefined>
    /** Covers its parent while it is open. */
    scanner?: ReactNode
  }
}
