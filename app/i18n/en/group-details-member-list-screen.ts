export const groupDetailsMemberListScreen = {
  memberListHeader: 'Member List',
  noMembers: 'No Group Members',
}
