export const communityAddPeople = {
  title: 'Add People',
  inviteFriends: 'Invite Friends',
}
