export const inviteGroupMembersScreen = {
  woot: 'Wooooooot!',
  needsMembers: '{{groupName}} needs some members! Invite some friends and start having fun!',
  usersInvitedMessage: 'Users invited to group',
  inviteMembers: 'Invite Members',
}
