export const communityManagePeople = {
  title: 'Manage People',
  leaveScreenTitle: 'Are you sure you want to leave the screen?',
  leaveScreenDescription: 'You still have Unassigned users, if you leave the they will be reset',
  roles: 'Roles',
  allRoles: 'All Roles',
}
