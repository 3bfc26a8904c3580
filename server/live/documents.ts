import { stateSlice } from '../world/world'

type Fields = Record<string, boolean>

/** Live documents with a few switches each. */
export class Documents {
  private readonly documents = new Map<string, Fields>()
  private readonly watchers = new Set<(path: string) => void>()

  get(path: string) {
    return this.documents.get(path)
  }

  change(path: string, changes: Fields) {
    this.documents.set(path, { ...this.documents.get(path), ...changes })
    for (const tell of this.watchers) tell(path)
  }

  watch(tell: (path: string) => void) {
    this.watchers.add(tell)
    return () => void this.watchers.delete(tell)
  }
}

export const MAINTENANCE = 'featureFlags/maintenanceFeatureFlags'

export const documents = stateSlice(() => {
  const all = new Documents()
  all.change(MAINTENANCE, { undergoingMaintenance: false, undergoingMaintenanceSandbox: false })
  return all
})
