export const discoverCommunities = {
  member: 'Member',
  join: 'Join',
  members: 'members',
}
