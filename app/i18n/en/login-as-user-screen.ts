export const loginAsUserScreen = {
  loginAsUser: 'Login As User',
  switchBackToRealAccount: 'Switch Back to Real Account',
  refreshList: 'Refresh List',
  clearTestEventAlertTitle: 'Clear test event?',
}
