export const maintenanceModal = {
  undergoingMaintenanceTitle: 'Undergoing Maintenance',
  undergoingMaintenanceMessage: "We're currently undergoing maintenance. Come back shortly to see what's new!",
}
