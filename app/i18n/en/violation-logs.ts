export const violationLogs = {
  log: 'Violation Log',
  sureKick: '',
  edit: '',
  accountCreated: '',
  joined: '',
  timeoutExp: '',
}
