import * as sets from './icon-sets'

export const icons = {
  ...sets.iconAccounts,
  ...sets.iconAlerts,
  ...sets.iconAppStore,
  ...sets.iconApplause,
  ...sets.iconBrands,
  ...sets.iconCall,
  ...sets.iconComments,
  ...sets.iconDMs,
  ...sets.iconFeedback,
  ...sets.iconHeadphones,
  ...sets.iconMedia,
  ...sets.iconMic,
  ...sets.iconMisc,
  ...sets.iconPayment,
  ...sets.iconPeople,
  ...sets.iconTabs,
  ...sets.iconVisibility,
  ...sets.iconVolume,
}

export type IconKey = keyof typeof icons
