export { UndergoingMaintenanceModal } from './undergoing-maintenance-modal'
