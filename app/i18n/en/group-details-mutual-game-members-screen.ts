export const groupDetailsMutualGameMembersScreen = {
  header: '{{gameName}}',
  noMembers: 'No Group Members',
}
