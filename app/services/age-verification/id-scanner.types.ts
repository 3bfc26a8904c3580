import type { ReactNode } from 'react'

/** What an identity document says. It is never stored nor logged. */
export interface IDScan {
  isExpired: boolean
  /** As far as it could be read. */
  dateOfBirth?: { day?: number; month?: number; year?: number }
}

export interface IDScannerModule {
  /** `onScan` gets an empty list on cancel, or undefined if no scanner exists. Resolves to whether scanning is over. */
  useIDScanner(onScan: (scans?: IDScan[]) => Promise<boolean>): {
    openScanner: () => void
    /** Covers its parent while it is open. */
    scanner?: ReactNode
    /** The user types what a document would say, and may mistype it. */
    isTyped?: boolean
  }
}
