export const communityManageMember = {
  title: 'Manage Member',
  editTitle: 'Edit Title',
  removeMember: 'Remove Member',
  memberSettingsTitle: '{{username}} Currently “{{title}}”',
  enterTitle: 'Enter a title',
  enterTitleDescription: 'This help people understand how this member relates to your community',
  addMember: 'Add Member',
  editMember: 'Edit Member',
  membersOnDisplay: 'Members on Display',
}
