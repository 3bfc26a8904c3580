export const communityActivityLog = {
  'role-change': 'role changed',
  'join-community': 'joined community',
  'leave-community': 'left community',
  'tag-rejected': 'post request denied',
  'tag-approved': 'post request approved',
  'report-action': 'received a violation report',
  'penalty-kick': 'Kicked',
  'penalty-ban': 'Banned',
  'penalty-timeout': 'Timeout',
  unbanned: 'Unbanned',
  from: 'From',
  to: 'To',
}
