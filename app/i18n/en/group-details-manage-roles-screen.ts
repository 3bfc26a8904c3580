export const groupDetailsManageRolesScreen = {
  manageRolesHeader: 'Manage Roles',
  noMembers: 'No Group Members',
  roles: 'Roles',
  noRoles: 'No Roles',
  allRoles: 'All Roles',
}
