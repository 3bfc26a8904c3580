export const spotlight = {
  spotlight: 'Spotlight',
  spotGroups: 'Spotlight Groups',
  allMembers: 'All Members',
  currently: '',
  editUserTitle: '',
}
