export const violationLogs = {
  log: 'Violation Log',
  sureKick: 'Are you sure you want to kick this user?',
  edit: 'Edit {{name}}',
  accountCreated: 'Account Created {{date}}',
  joined: 'Joined Community {{date}}',
  timeoutExp: 'Timeout expires: {{date}}',
}
