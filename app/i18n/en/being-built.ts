export const beingBuilt = {
  title: 'Hard hats on!',
  page: 'We are still building this page. It will be worth the wait.',
  discoverScreen: 'People, communities and games to discover are on their way here.',
  eventsScreen: 'Events with challenges and rewards are on their way here.',
  'Messages Tab': 'Chats with your friends and groups are on their way here.',
  userProfileScreen: 'Games, badges and posts are on their way here.',
  alertScreen: 'News from your friends and communities is on its way here.',
  inviteFriendsScreen: 'Finding friends among your contacts is on its way here.',
}
