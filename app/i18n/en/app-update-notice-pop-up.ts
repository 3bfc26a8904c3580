export const appUpdateNoticePopUp = {
  update: 'Update',
  updateRequired: 'Update Required',
  pleaseUpdateApp: 'We made some major improvements. Please update your Tolva app to the latest version.',
}
