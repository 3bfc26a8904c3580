export const spotlight = {
  spotlight: 'Spotlight',
  spotGroups: 'Spotlight Groups',
  allMembers: 'All Members',
  currently: '{{user}} Currently “{{title}}”',
  editUserTitle: 'Edit Title',
}
