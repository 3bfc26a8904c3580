export const allCommunityMembersScreen = {
  membersTitle: '{{communityName}} Members',
}
