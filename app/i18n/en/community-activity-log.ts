export const communityActivityLog = {
  'role-change': '',
  'join-community': '',
  'leave-community': '',
  'tag-rejected': '',
  'tag-approved': '',
  'report-action': '',
  'penalty-kick': '',
  'penalty-ban': '',
  'penalty-timeout': '',
  unbanned: '',
  from: 'From',
  to: 'To',
}
